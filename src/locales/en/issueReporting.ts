/**
 * Supplies the English wording for reporting a problem at the start of a rental, at its end or
 * when it is cut short. The upper groups each belong to one flow and share a camera then
 * tagSelection shape, while textInput and toast exist just where a flow has such text, so code
 * handling several flows can't assume them. Tags, buttons, errors and accessibility labels sit
 * outside the flows and can be reused by them. Headers may hold a \n that splits a question from
 * its instruction. Because of `as const`, every value has its exact English string as its type, so
 * another language can't be typed directly as `typeof issueReporting`.
 */
export const issueReporting = {
  earlyEnd: {
    camera: {
      header: 'Ending too early? \n Capture a photo of what went wrong.',
      description:
        'This photo helps us review what happened during your rental. You can report any damage on the next screen',
    },
    tagSelection: {
      header: 'What went wrong? \n Select tags and tell us more.',
      subheader: 'Your answer helps us fix the problem.',
    },
    textInput: {
      placeholder: 'Type more details here...',
    },
    toast: {
      text1: 'Please complete the return process.',
      text2: 'You will not be charged. Sorry for the inconvenience.',
    },
  },
  damageReport: {
    camera: {
      header: 'Inspect the equipment',
      description: 'Capture a photo showing any issues or damage you noticed.',
    },
    tagSelection: {
      header: 'Report any damage',
      subheader: 'Select everything that applies.',
    },
    textInput: {
      placeholder: 'Describe the damage or issue...',
    },
    toast: {
      complete: 'Damage report submitted. Thank you!',
    },
  },
  lockerEarlyEnd: {
    camera: {
      header: 'Having trouble with the locker? \n Capture a photo of the issue.',
      description:
        'This photo helps us review what happened with the locker. You can report any issues on the next screen.',
    },
    tagSelection: {
      header: 'What went wrong with the locker?',
      subheader: 'Select everything that applies.',
    },
  },
  changeMindNoteHint: 'Tell us why you changed your mind (optional)',
  startIssue: {
    camera: {
      header: 'Check the equipment before you go.',
      description:
        'Take a quick photo of the equipment. This protects you if there is any pre-existing damage.',
    },
    tagSelection: {
      header: 'How does it look?',
      subheader: 'Select everything that applies.',
    },
    toast: {
      unsafeReported: 'Equipment reported as unsafe. No charge applied.',
      damageReported: 'Damage noted. Enjoy your ride!',
    },
  },
  tags: {
    failedUnlock: 'Failed to Unlock',
    equipmentCondition: "Equipment's condition",
    wrongEquipment: 'Wrong equipment',
    changedMind: 'Changed my mind',
    shortTrip: 'Short trip',
    hullCrack: 'Hull crack or hole',
    missingAccessories: 'Missing accessories',
    damageOther: 'Other damage',
    safeToGo: 'Safe to go',
    unsafeToUse: 'Unsafe to use',
    cosmeticDamage: 'Cosmetic damage',
  },
  buttons: {
    submit: 'Submit',
    back: 'Back',
    continue: 'Continue',
    retake: 'Retake',
  },
  camera: {
    previewHeader: 'Does the photo look good?',
    permissionRequired: 'Camera permission is required to report an issue.',
    permissionDenied: 'Camera permission denied',
  },
  errors: {
    submissionFailed: 'Failed to submit report',
    tryAgain: 'Please try again',
    uploadFailed: 'Failed to upload the photo',
    networkError: 'Please check your internet connection and try again.',
  },
  backWarning: {
    title: 'Complete the report',
    message: 'Please complete the issue report before going back.',
  },
  accessibility: {
    tagSelected: 'Selected',
    tagNotSelected: 'Not selected',
    tapToSelect: 'Tap to select',
  },
} as const;
