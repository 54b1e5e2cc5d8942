import { endRentalConfigs, isLawnGame } from '@/catalogue/endRentalConfigs';
import { type Picture, pictures } from '@/catalogue/pictures';
import type { TextKey } from '@/localisation';
import type { EndRentalParams } from '@/rental/routes';
import type { IssueFlowPrefix } from '@/services/analytics';

type WithoutPrefix<Key> = Key extends `issueReporting.${infer Rest}` ? Rest : never;
/** The key of a text for issue reports, without the "issueReporting." that all of them begin with. */
export type IssueTextKey = WithoutPrefix<TextKey>;

export type IssueTag = {
  /** The server knows the tag by this id. */
  id: string;
  labelKey: IssueTextKey;
  category: 'unlock' | 'equipment' | 'user' | 'other';
  requiresNote?: boolean;
};

/** What an issue report asks for: a photo, tags and a note. */
export type IssueReportingConfig = {
  id: string;
  scenario: 'early_end' | 'damage_report' | 'start_issue';
  camera: {
    headerText: IssueTextKey;
    descriptionText: IssueTextKey;
    imageSource: Picture;
    isPhotoRequired: boolean;
  };
  tagSelection: {
    headerText: IssueTextKey;
    tags: readonly IssueTag[];
    allowMultiSelect: boolean;
    requireAtLeastOneTag: boolean;
  };
  textInput: {
    enabled: boolean;
    placeholder: IssueTextKey;
    maxLength: number;
    /** Whether a note is required even if no selected tag needs one. */
    required: boolean;
  };
  behavior: { showToastOnComplete: boolean; analyticsEventPrefix: IssueFlowPrefix };
  /** Parameters for the return screen, besides the report itself. */
  navigation: { onComplete: { params: Partial<EndRentalParams> } };
};

/** The keys are kinds of hardware, in lower case. */
export type HardwareConfigs = {
  default: IssueReportingConfig;
  [hardware: string]: IssueReportingConfig;
};

export const EARLY_END_TAGS = {
  FAILED_TO_UNLOCK: 'failed_to_unlock',
  EQUIPMENT_CONDITION: 'equipment_condition',
  WRONG_EQUIPMENT: 'wrong_equipment',
  CHANGED_MY_MIND: 'changed_my_mind',
} as const;

/** The operator's mechanics get a ticket for these. */
export const MAINTENANCE_CREATING_TAGS: readonly string[] = [
  EARLY_END_TAGS.FAILED_TO_UNLOCK,
  EARLY_END_TAGS.EQUIPMENT_CONDITION,
];
/** The operator gets a message about these, but no ticket. */
export const NOTIFICATION_ONLY_TAGS: readonly string[] = [
  EARLY_END_TAGS.WRONG_EQUIPMENT,
  EARLY_END_TAGS.CHANGED_MY_MIND,
];

const tagWithNote = (
  id: string,
  labelKey: IssueTextKey,
  category: IssueTag['category'],
): IssueTag => ({ id, labelKey, category, requiresNote: true });

export const earlyEndConfig: IssueReportingConfig = {
  id: 'early_end_default',
  scenario: 'early_end',
  camera: {
    headerText: 'earlyEnd.camera.header',
    descriptionText: 'earlyEnd.camera.description',
    imageSource: pictures.pedalBikeCamera,
    isPhotoRequired: true,
  },
  tagSelection: {
    headerText: 'earlyEnd.tagSelection.header',
    tags: [
      tagWithNote(EARLY_END_TAGS.FAILED_TO_UNLOCK, 'tags.failedUnlock', 'unlock'),
      tagWithNote(EARLY_END_TAGS.EQUIPMENT_CONDITION, 'tags.equipmentCondition', 'equipment'),
      tagWithNote(EARLY_END_TAGS.WRONG_EQUIPMENT, 'tags.wrongEquipment', 'equipment'),
      tagWithNote(EARLY_END_TAGS.CHANGED_MY_MIND, 'tags.changedMind', 'user'),
      { id: 'short_trip', labelKey: 'tags.shortTrip', category: 'user' },
    ],
    allowMultiSelect: false,
    requireAtLeastOneTag: true,
  },
  textInput: {
    enabled: true,
    placeholder: 'earlyEnd.textInput.placeholder',
    maxLength: 500,
    required: false,
  },
  behavior: { showToastOnComplete: true, analyticsEventPrefix: 'early_end_issue' },
  navigation: { onComplete: { params: { earlyEndReported: true, noCharge: true } } },
};

export const earlyEndLockerConfig: IssueReportingConfig = {
  ...earlyEndConfig,
  id: 'early_end_locker',
  camera: {
    ...earlyEndConfig.camera,
    headerText: 'lockerEarlyEnd.camera.header',
    descriptionText: 'lockerEarlyEnd.camera.description',
    imageSource: pictures.tHandle,
  },
};

/** Not used by any screen yet: a kayak's damage is reported in `src/return/hull-check/`. */
export const damageReportConfig: IssueReportingConfig = {
  id: 'damage_report_kayak',
  scenario: 'damage_report',
  camera: {
    headerText: 'damageReport.camera.header',
    descriptionText: 'damageReport.camera.description',
    imageSource: pictures.kayakHull,
    isPhotoRequired: true,
  },
  tagSelection: {
    headerText: 'damageReport.tagSelection.header',
    tags: [
      { id: 'hull_crack', labelKey: 'tags.hullCrack', category: 'equipment' },
      { id: 'missing_accessories', labelKey: 'tags.missingAccessories', category: 'equipment' },
      { id: 'damage_other', labelKey: 'tags.damageOther', category: 'equipment' },
    ],
    allowMultiSelect: true,
    requireAtLeastOneTag: false,
  },
  textInput: {
    enabled: true,
    placeholder: 'damageReport.textInput.placeholder',
    maxLength: 1_000,
    required: false,
  },
  behavior: { showToastOnComplete: true, analyticsEventPrefix: 'damage_report' },
  navigation: { onComplete: { params: { damageReportCompleted: true } } },
};

export const startIssueConfig: IssueReportingConfig = {
  id: 'start_issue_default',
  scenario: 'start_issue',
  camera: {
    headerText: 'startIssue.camera.header',
    descriptionText: 'startIssue.camera.description',
    imageSource: pictures.pedalBikeCamera,
    isPhotoRequired: true,
  },
  tagSelection: {
    headerText: 'startIssue.tagSelection.header',
    tags: [
      { id: 'safe_to_go', labelKey: 'tags.safeToGo', category: 'other' },
      tagWithNote('cosmetic_damage', 'tags.cosmeticDamage', 'equipment'),
      tagWithNote('unsafe_to_use', 'tags.unsafeToUse', 'equipment'),
    ],
    allowMultiSelect: false,
    requireAtLeastOneTag: true,
  },
  textInput: earlyEndConfig.textInput,
  behavior: { showToastOnComplete: false, analyticsEventPrefix: 'start_issue' },
  navigation: { onComplete: { params: {} } },
};

const withPicture = (
  config: IssueReportingConfig,
  id: string,
  imageSource: Picture,
): IssueReportingConfig => ({ ...config, id, camera: { ...config.camera, imageSource } });

const forEachHardware = (names: readonly string[], config: IssueReportingConfig) =>
  Object.fromEntries(names.map(name => [name, config]));

const lawnGames = Object.keys(endRentalConfigs).filter(isLawnGame);

/** What an issue report asks for, by scenario and kind of hardware. */
export const ISSUE_REPORTING_CONFIGS = {
  early_end: {
    default: earlyEndConfig,
    kayak: withPicture(earlyEndConfig, 'early_end_kayak', pictures.kayakHull),
    ...forEachHardware(
      ['bike', 'on bike share lock'],
      withPicture(earlyEndConfig, 'early_end_bike', pictures.pedalBikeCamera),
    ),
    ...forEachHardware(
      ['scooter', 'kingmeter bike', 'acton nexus (bike)', 'oc32 omni lock (bike)', 'okai scooter'],
      withPicture(earlyEndConfig, 'early_end_scooter', pictures.eBikeCamera),
    ),
    ...forEachHardware(
      lawnGames,
      withPicture(earlyEndConfig, 'early_end_lawngame', pictures.lawnGamesIssue),
    ),
    ...forEachHardware(
      [
        'triteq controller board',
        'velkaro controller board',
        't-handle lock',
        'bike locker',
        'bike room',
      ],
      earlyEndLockerConfig,
    ),
  },
  damage_report: {
    default: damageReportConfig,
    kayak: damageReportConfig,
    ...forEachHardware(
      lawnGames,
      withPicture(damageReportConfig, 'damage_report_lawngame', pictures.lawnGamesIssue),
    ),
    ...forEachHardware(
      ['t-handle lock', 'bike locker', 'on bike share lock', 'bike room'],
      withPicture(damageReportConfig, 'damage_report_locker', pictures.tHandle),
    ),
  },
  start_issue: { default: startIssueConfig },
  mid_rental: { default: earlyEndConfig },
} satisfies Record<string, HardwareConfigs>;
