import { useEffect, useState, type ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { BackButtonProvider } from '@/shell/back-button';
import { PhotoCapture } from '@/shell/components/PhotoCapture';
import { showAlert } from '@/shell/platform/alert';
import { Button, Column, Text } from '@/theme';

import type { Story, StoryFile } from '../storyList';

type Args = ComponentProps<typeof PhotoCapture>;
type PhotoStory = Story<Args>;

const file: StoryFile<Args> = {
  title: 'Components/PhotoCapture',
  component: PhotoCapture,
  decorators: [
    story => (
      <SafeAreaProvider>
        <BackButtonProvider>
          <Column flex={1} backgroundColor="black">
            {story}
          </Column>
        </BackButtonProvider>
      </SafeAreaProvider>
    ),
  ],
  parameters: {
    notes: `The full-screen camera for one proof photo. It asks for the camera when needed, shows an instruction and a frame over the live picture, and lets the rider confirm the photo or take it again.

onPhotoCapture: called with the confirmed photo's local address
onBack: leaves the camera
existingPhoto: opens on this photo instead of the camera
instructionText: over the live picture
confirmationText: above the shutter
cameraHeaderText: the question under the taken photo
primaryButtonText: confirms the photo
isLoadingPrimary: while the photo is on its way`,
  },
};
export default file;

/* oxlint-disable no-console -- stories show their actions to the developer */
const actions: Args = {
  onPhotoCapture: uri => console.log('Photo captured:', uri),
  onBack: () => console.log('Back pressed'),
};
/* oxlint-enable no-console */

const shortened = (uri: string) => `${uri.slice(0, 50)}...`;

function InteractiveCameraDemo() {
  const [photo, setPhoto] = useState<string>();
  const [isOpen, setIsOpen] = useState(true);

  if (isOpen) {
    return (
      <PhotoCapture
        onPhotoCapture={uri => {
          setPhoto(uri);
          setIsOpen(false);
          showAlert('Photo Captured', `Photo URI: ${shortened(uri)}`);
        }}
        onBack={() => {
          showAlert('Back pressed');
          setIsOpen(false);
        }}
      />
    );
  }
  return (
    <Column flex={1} gap={20} padding={20} alignItems="center" justifyContent="center">
      <Text color="white" textAlign="center">
        {photo ? `Photo captured: ${shortened(photo)}` : 'Camera closed'}
      </Text>
      <Button onPress={() => setIsOpen(true)}>Show Camera Again</Button>
    </Column>
  );
}

export const Default: PhotoStory = { render: () => <InteractiveCameraDemo /> };

export const KayakReturn: PhotoStory = {
  args: {
    ...actions,
    instructionText: 'Capture a photo of the entire kayak and the locked lock.',
    confirmationText: 'This photo will be stored as proof the kayak is returned in good condition.',
    cameraHeaderText: 'Shows all items and locked door?',
    isLoadingPrimary: false,
  },
};

export const BikeReturn: PhotoStory = {
  args: {
    ...actions,
    instructionText: 'Take a photo of the bike securely locked to the rack',
    confirmationText: 'This confirms the bike has been properly returned',
    cameraHeaderText: 'Is the bike properly locked?',
    isLoadingPrimary: false,
  },
};

export const DamageReport: PhotoStory = {
  args: {
    ...actions,
    instructionText: 'Capture a clear photo of the damage',
    confirmationText: 'This photo will be included in the damage report',
    cameraHeaderText: 'Is the damage clearly visible?',
    isLoadingPrimary: false,
  },
};

export const WithExistingPhoto: PhotoStory = {
  args: {
    ...actions,
    instructionText: 'Update the photo if needed',
    confirmationText: 'Replace the existing photo',
    cameraHeaderText: 'Use this photo?',
    existingPhoto: 'https://picsum.photos/id/146/400/600',
    isLoadingPrimary: false,
  },
};

export const LoadingState: PhotoStory = {
  args: {
    ...actions,
    instructionText: 'Capture a photo',
    confirmationText: 'Processing...',
    cameraHeaderText: 'Confirm photo?',
    isLoadingPrimary: true,
  },
};

export const PermissionScenario: PhotoStory = {
  args: {
    ...actions,
    instructionText: 'Grant camera permission to continue',
    confirmationText: 'Camera permission is required for this feature',
    cameraHeaderText: 'Permission granted?',
    isLoadingPrimary: false,
  },
  parameters: { notes: 'In a real app, this would show the camera permission request dialog' },
};

export const CustomInstructions: PhotoStory = {
  args: {
    ...actions,
    instructionText: 'Center the QR code in the frame and take a photo',
    confirmationText: 'Make sure the QR code is clearly visible and in focus',
    cameraHeaderText: 'Is the QR code clear and readable?',
    isLoadingPrimary: false,
  },
};

function RentalReturnFlow() {
  const [step, setStep] = useState<'camera' | 'confirmed' | 'success'>('camera');

  useEffect(() => {
    if (step !== 'confirmed') return;
    const timer = setTimeout(() => setStep('success'), 1_000);
    return () => clearTimeout(timer);
  }, [step]);

  if (step === 'success') {
    return (
      <Column flex={1} gap={20} alignItems="center" justifyContent="center">
        <Text color="white" fontSize={18}>
          ✅ Rental successfully ended!
        </Text>
        <Button onPress={() => setStep('camera')}>Start New Return</Button>
      </Column>
    );
  }
  return (
    <PhotoCapture
      instructionText="Take a photo of the returned equipment"
      confirmationText="This photo confirms the equipment condition at return"
      cameraHeaderText="Equipment clearly visible?"
      onPhotoCapture={() => setStep('confirmed')}
    />
  );
}

export const RentalReturnWorkflow: PhotoStory = { render: () => <RentalReturnFlow /> };
