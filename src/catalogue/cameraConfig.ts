import { translate, translateEndRental as text } from '@/localisation';

import { endRentalConfigs } from './endRentalConfigs';
import { isKeyOf } from './matchHardware';
import { type Picture, pictures } from './pictures';

export type CameraConfig = {
  /** Above and under the camera's view. */
  topText: string;
  bottomText: string;
  /** Over the photo that was taken. */
  confirmationText: string;
  cameraHeaderText?: string;
  confirmationButtonText?: string;
  /** The instruction sheet. */
  sheetHeaderText: string;
  sheetImageSource: Picture;
  sheetDescriptionText: string;
};

type Group = {
  names: string[];
  camera: 'Noke' | 'Locker' | 'Bike';
  sheet: 'Bike' | 'Locker' | 'Scooter' | 'Lawngame' | 'Default';
  /** What the header and the note under the camera call the hardware, if not by its name. */
  header?: string;
  note?: string;
};

/** The first group with a piece of the product's name applies: "bike room" is a locker. */
const groups: Group[] = [
  { names: ['noke'], camera: 'Noke', sheet: 'Bike', note: 'bike' },
  {
    names: [
      't-handle lock',
      'bike locker',
      'triteq controller board',
      'velkaro controller board',
      'swing',
      'bike room',
    ],
    camera: 'Locker',
    sheet: 'Locker',
    note: 'locker',
  },
  { names: ['axa lock', 'omni', 'bike'], camera: 'Bike', sheet: 'Bike', header: 'bike' },
  {
    names: ['acton nexus', 'scooter', 'kingmeter', 'acton m pro', 'okai'],
    camera: 'Bike',
    sheet: 'Scooter',
    header: 'scooter',
    note: 'scooter',
  },
  {
    names: [
      'cornhole',
      'table tennis',
      'bocce',
      'disc golf',
      'volleyball',
      'pickleball',
      'putting',
    ],
    camera: 'Bike',
    sheet: 'Lawngame',
  },
];
const anythingElse: Group = { names: [], camera: 'Bike', sheet: 'Default' };

const defaultPictures = { endRental: pictures.kayakCamera, damageReport: pictures.bike };

/** What the camera says and shows when the returned or the damaged hardware is photographed. */
export function getCameraConfig(
  productName: string | null | undefined,
  mode: 'endRental' | 'damageReport' = 'endRental',
): CameraConfig {
  const itemName = productName?.toLowerCase() ?? '';
  const isDamage = mode === 'damageReport';
  const sheetImages = isKeyOf(endRentalConfigs, itemName)
    ? endRentalConfigs[itemName].cameraSheetImages
    : undefined;
  const sheetImageSource = (sheetImages ?? defaultPictures)[
    isDamage ? 'damageReport' : 'endRental'
  ];

  if (itemName === 'kayak') {
    return {
      topText: text('steps.photo.cameraTextTopKayak'),
      confirmationText: text(
        isDamage ? 'steps.photo.cameraConfirmationTextKayak' : 'steps.photo.endCameraTextTopKayak',
      ),
      bottomText: text('steps.photo.cameraConstraintText', { itemName }),
      ...sheetTexts('Kayak', isDamage),
      sheetImageSource,
    };
  }

  const { camera, sheet, header, note } =
    groups.find(({ names }) => names.some(name => itemName.includes(name))) ?? anythingElse;
  return {
    topText: text(`steps.photo.cameraTextTop${camera}`),
    confirmationText: text(`steps.photo.cameraConfirmationText${camera}`),
    bottomText: text('steps.photo.cameraConstraintText', { itemName: note ?? itemName }),
    cameraHeaderText: text(`steps.photo.cameraTextHeader${camera}`, {
      itemName: header ?? itemName,
    }),
    confirmationButtonText: camera === 'Noke' ? translate('confirm') : undefined,
    ...sheetTexts(sheet, isDamage),
    sheetImageSource,
  };
}

function sheetTexts(sheet: Group['sheet'] | 'Kayak', isDamage: boolean) {
  const damage = isDamage ? 'Damage' : '';
  return {
    sheetHeaderText: text(`steps.photo.sheetHeader${sheet}${damage}`),
    sheetDescriptionText: text(`steps.photo.sheetDescription${sheet}${damage}`),
  };
}
