import { translate, translateEndRental } from '@/localisation';

import { endRentalConfigs } from './endRentalConfigs';
import { isKeyOf } from './matchHardware';
import { type Picture, pictures } from './pictures';

export type CameraConfig = {
  /** Above and below the live picture. */
  topText: string;
  bottomText: string;
  /** The question about the taken photo. */
  confirmationText: string;
  /** Replaces `confirmationText` if the rider also rates the unit's condition. */
  cameraHeaderText?: string;
  confirmationButtonText?: string;
  /** The instruction sheet. */
  sheetHeaderText: string;
  sheetImageSource: Picture;
  sheetDescriptionText: string;
};

// The texts of these two tables stand under `endRental.steps.photo`.

const cameraTexts = {
  bike: ['cameraTextTopBike', 'cameraConfirmationTextBike', 'cameraTextHeaderBike'],
  locker: ['cameraTextTopLocker', 'cameraConfirmationTextLocker', 'cameraTextHeaderLocker'],
  padlock: ['cameraTextTopNoke', 'cameraConfirmationTextNoke', 'cameraTextHeaderNoke'],
} as const;

const sheetTexts = {
  endRental: {
    kayak: ['sheetHeaderKayak', 'sheetDescriptionKayak'],
    bike: ['sheetHeaderBike', 'sheetDescriptionBike'],
    scooter: ['sheetHeaderScooter', 'sheetDescriptionScooter'],
    locker: ['sheetHeaderLocker', 'sheetDescriptionLocker'],
    lawnGame: ['sheetHeaderLawngame', 'sheetDescriptionLawngame'],
    other: ['sheetHeaderDefault', 'sheetDescriptionDefault'],
  },
  damageReport: {
    kayak: ['sheetHeaderKayakDamage', 'sheetDescriptionKayakDamage'],
    bike: ['sheetHeaderBikeDamage', 'sheetDescriptionBikeDamage'],
    scooter: ['sheetHeaderScooterDamage', 'sheetDescriptionScooterDamage'],
    locker: ['sheetHeaderLockerDamage', 'sheetDescriptionLockerDamage'],
    lawnGame: ['sheetHeaderLawngameDamage', 'sheetDescriptionLawngameDamage'],
    other: ['sheetHeaderDefaultDamage', 'sheetDescriptionDefaultDamage'],
  },
} as const;

type PhotoPurpose = keyof typeof sheetTexts;
type Sheet = keyof (typeof sheetTexts)['endRental'];

/** Products whose photo is asked for with the same texts. */
type ProductGroup = {
  /** A product belongs here if its name contains one of these. */
  nameParts: string[];
  camera: keyof typeof cameraTexts;
  sheet: Sheet;
  /** Replace the product's name in `cameraHeaderText` and in `bottomText`. */
  headerItem?: string;
  bottomItem?: string;
};

/** The first group that fits applies: "bike room" is a locker, not a bike. */
const productGroups: ProductGroup[] = [
  { nameParts: ['noke'], camera: 'padlock', sheet: 'bike', bottomItem: 'bike' },
  {
    nameParts: [
      't-handle lock',
      'bike locker',
      'triteq controller board',
      'velkaro controller board',
      'swing',
      'bike room',
    ],
    camera: 'locker',
    sheet: 'locker',
    bottomItem: 'locker',
  },
  { nameParts: ['axa lock', 'omni', 'bike'], camera: 'bike', sheet: 'bike', headerItem: 'bike' },
  {
    nameParts: ['acton nexus', 'scooter', 'kingmeter', 'acton m pro', 'okai'],
    camera: 'bike',
    sheet: 'scooter',
    headerItem: 'scooter',
    bottomItem: 'scooter',
  },
  {
    nameParts: [
      'cornhole',
      'table tennis',
      'bocce',
      'disc golf',
      'volleyball',
      'pickleball',
      'putting',
    ],
    camera: 'bike',
    sheet: 'lawnGame',
  },
];
const otherProducts: ProductGroup = { nameParts: [], camera: 'bike', sheet: 'other' };

const defaultSheetImages = { endRental: pictures.kayakCamera, damageReport: pictures.bike };

/** The camera's texts and picture for the photo of a returned or a damaged unit. */
export function getCameraConfig(
  productName: string | null | undefined,
  purpose: PhotoPurpose = 'endRental',
): CameraConfig {
  const itemName = productName?.toLowerCase() ?? '';
  const sheetImages = isKeyOf(endRentalConfigs, itemName)
    ? endRentalConfigs[itemName].cameraSheetImages
    : undefined;
  return {
    ...(itemName === 'kayak' ? kayakTexts(purpose) : groupTexts(itemName, purpose)),
    sheetImageSource: (sheetImages ?? defaultSheetImages)[purpose],
  };
}

function kayakTexts(purpose: PhotoPurpose) {
  return {
    topText: translateEndRental('steps.photo.cameraTextTopKayak'),
    confirmationText: translateEndRental(
      purpose === 'damageReport'
        ? 'steps.photo.cameraConfirmationTextKayak'
        : 'steps.photo.endCameraTextTopKayak',
    ),
    bottomText: translateEndRental('steps.photo.cameraConstraintText', { itemName: 'kayak' }),
    ...translateSheet('kayak', purpose),
  };
}

function groupTexts(itemName: string, purpose: PhotoPurpose) {
  const group = productGroups.find(({ nameParts }) =>
    nameParts.some(part => itemName.includes(part)),
  );
  const { camera, sheet, headerItem = itemName, bottomItem = itemName } = group ?? otherProducts;
  const [top, confirmation, header] = cameraTexts[camera];
  return {
    topText: translateEndRental(`steps.photo.${top}`),
    confirmationText: translateEndRental(`steps.photo.${confirmation}`),
    bottomText: translateEndRental('steps.photo.cameraConstraintText', { itemName: bottomItem }),
    cameraHeaderText: translateEndRental(`steps.photo.${header}`, { itemName: headerItem }),
    confirmationButtonText: camera === 'padlock' ? translate('confirm') : undefined,
    ...translateSheet(sheet, purpose),
  };
}

function translateSheet(sheet: Sheet, purpose: PhotoPurpose) {
  const [header, description] = sheetTexts[purpose][sheet];
  return {
    sheetHeaderText: translateEndRental(`steps.photo.${header}`),
    sheetDescriptionText: translateEndRental(`steps.photo.${description}`),
  };
}
