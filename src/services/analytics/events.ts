import type { LegacyId } from '@/services/records';

/** Missing if the screen that sends the event does not know the value. */
export type OptionalId = LegacyId | null | undefined;
export type OptionalText = string | null | undefined;

type WithRentalId = { rental_id: OptionalId };
type WithHardwareId = { hardware_id: OptionalId };
type WithUserId = { user_id: OptionalId };
type WithHardwareType = { hardware_type: OptionalText };

/** Made by `failureDetails`. */
type Failure = { error_message: string; timestamp: string };
type RentalFailure = Failure & WithRentalId;
type HardwareFailure = Failure & WithHardwareId;
/** `timestamp` is ISO 8601. */
type WithTimestamp = { timestamp: string };

type Position = { latitude: number | null | undefined; longitude: number | null | undefined };

type WithPermissionStatus = { permission_status: OptionalText };
type BluetoothPermission = WithHardwareId &
  WithUserId & { rental_id?: OptionalId; step_id?: string };
type DashboardLocation = WithUserId & WithPermissionStatus & { active_rentals: number };
type EndRentalLocation = WithUserId & WithRentalId & WithPermissionStatus;
type StartRentalLocation = WithHardwareId & WithUserId & WithPermissionStatus;

type LockAttemptFailure = RentalFailure & { attempt: number };
type LockStepFailure = RentalFailure & { step: string };
type LockAction = WithHardwareId & WithRentalId & WithUserId;
type LockActionDone = LockAction & { process_type: string; remote_success: boolean };
type LockActionError = RentalFailure & WithHardwareId & { action: string; step: string };
type LockActionFailed = LockAction & { step: string; error: string };
type LockTimeout = WithRentalId & WithTimestamp & { mac_address: OptionalText };
type VelkaroLockEvent = WithRentalId & WithTimestamp & { step_id: string; platform: string };

type LockPhoto = WithRentalId & {
  category: string;
  source: string;
  success?: true;
  error?: string;
};
type PhotoUpload = WithRentalId & { category: string };
type HullCheck = WithRentalId & { source: OptionalText };

type LiveActivity = WithRentalId & { activity_id: OptionalText };
type LiveActivityFailure = WithRentalId & { error_message: string; error_stack?: string };

export type EndRentalErrorPhase = 'api_request' | 'photo_upload';
export type LiveActivityErrorType =
  | 'conversion_failed'
  | 'start_failed'
  | 'update_failed'
  | 'interval_error'
  | 'stop_failed';

/** What `trackScreenView` sends along with the name of each screen. */
export type ScreenParams = {
  Dashboard: [{ active_rental_count: number; completed_rental_count: number }];
  'QR Scanner': [];
  'Hardware Details': [WithHardwareId & WithHardwareType];
  'Active Rental': [WithRentalId];
  'End Rental': [WithRentalId];
  'Rental Receipt': [WithRentalId];
  'Noke Start Rental': [WithRentalId];
  'Swing Start Rental': [WithRentalId];
  'THandle Start Rental': [WithRentalId];
  Memberships: [];
};

type AppEvents = {
  'App launched': WithTimestamp & { user_id: string };
  'App Backgrounded': { screen: string; rental_id?: OptionalId; hardware_id?: OptionalId };
  'App Foregrounded': {
    screen: string;
    time_in_background_seconds: number;
    rental_id?: OptionalId;
    hardware_id?: OptionalId;
  };
  'App Update Check Error': Failure;
  'Initial URL Handling Error': Failure;
  'Camera Capture Error': Failure;
  'Camera Permission Request Error': Failure;
  'Screen View': WithTimestamp & { page_name: keyof ScreenParams; page_params?: object };

  'Device Token': {
    /** Not "token": Mixpanel reads that as the project's own token, and drops the event. */
    deviceToken: string;
    deviceId: OptionalText;
    platform: 'android';
    whiteLabelId: number;
  };
  'Device Token Save Error': Failure;
  'Device Token Update Error': Failure;
  'Notification Display Error': Failure;

  'App Review Check Error': Failure;
  'App Review Error': Failure;
  'App Review Increment Error': Failure & { key: string };
};

type PositionEvents = {
  'Background Geo Config Error': Failure;
  'Background Geo Location Error': Failure;
  'Background Geo Stop Error': Failure;
  'Headless Task Error': Failure;
  CurrentLocationError: { error: string; mode: string; rental_id?: OptionalId };
  GPSAccuracyInfo: {
    accuracy: number;
    threshold: number;
    mode: string;
    context: 'get_current_location';
    rental_id?: OptionalId;
  };
  LocationFiltered: Position & {
    accuracy: number;
    threshold: number;
    mode: string;
    rental_id?: OptionalId;
  };

  'Location Permission Check Error': Failure;
  'Location Permission Request Error': Failure;
  'Location Settings Open Error': Failure;
  'Service Area Location Error': Failure;

  'Location Check Continue Despite Error': WithRentalId & WithUserId & WithTimestamp;
  'Location Check Error': WithRentalId & { error_message: string };
  'Location Check GPS Failed': WithRentalId & { error_message: string };
  'Location Check GPS Fallback': WithRentalId & { initial_error: string };
  'Location Check GPS Obtained': WithRentalId &
    Position & { accuracy: number | null; gps_mode: 'BestForNavigation' | 'Balanced' };
  'Location Check Result': WithRentalId & {
    status: number;
    gps_source: unknown;
    station: unknown;
    error_message: OptionalText;
    in_service_zone: unknown;
  };
};

type LiveActivityEvents = {
  'Live Activity Cleanup': WithRentalId & { action: 'stopping_inactive' };
  'Live Activity Cleanup Error': Failure;
  'Live Activity Error': LiveActivity &
    Failure & { error_type: LiveActivityErrorType; additional_data: unknown };
  'Live Activity Interval Update Failed': LiveActivity & { error_message: string };
  'Live Activity Processing Error': LiveActivityFailure;
  'Live Activity Stale Detected': LiveActivity &
    WithTimestamp & { last_update_time: string; time_since_update_ms: number };
  'Live Activity Start Attempt': WithRentalId & {
    device_type: OptionalText;
    device_number: OptionalId;
    start_time: string;
    return_time: string;
    platform: 'android';
    os_version: OptionalId;
    device_model: string;
  };
  'Live Activity Start Exception': LiveActivityFailure;
  'Live Activity Start Failed': WithRentalId & {
    error_message: string;
    platform: 'android';
    os_version: OptionalId;
    device_model: string;
    is_activities_enabled: boolean;
    is_not_available: boolean;
  };
  'Live Activity Start Success': LiveActivity;
  'Live Activity Stop All': { count: number };
  'Live Activity Stop Attempt': LiveActivity & { reason: string };
  'Live Activity Stop Exception': LiveActivity & LiveActivityFailure & { reason: string };
  'Live Activity Sync Error': Failure;
  'Live Activity System Check': {
    status: 'checking';
    platform: 'android';
    os_version: OptionalId;
    android_version: OptionalId;
    model: string;
    brand: string;
    manufacturer: string;
  };
  'Live Activity Update Exception': LiveActivity & LiveActivityFailure;
  'Live Activity Update Failed': LiveActivity & { error_message: string };
};

type AccountEvents = {
  'Captcha Opened': WithTimestamp & CaptchaScreen;
  'Captcha Verified': WithTimestamp & CaptchaScreen & { tokenLength: number };
  'Captcha Expired': WithTimestamp & CaptchaScreen;
  'Captcha Error': WithTimestamp &
    CaptchaScreen & { error_message?: string; error_details?: unknown };
  'Captcha Login Mutation': WithTimestamp & { tokenLength: number };
  'Captcha Signup Mutation': WithTimestamp & { tokenLength: number };
  'Sign Up Info Error': Failure;
  'User Settings Update Error': Failure;
  'HubSpot WebView Error': Failure;

  'Payment Card Setup Warning': Failure;
  'Payment Method Attach Error': Failure;
  'Payment Method Detach Error': Failure;
  'Payment Method Details Error': WithTimestamp & { error_message?: string };
  'Payment Method Fetch Error': Failure;
  'Payment Method Save Error': Failure & {
    screen: 'profile' | 'hardware';
    hardware_id?: OptionalId;
  };
  'Payment Option Retrieval Error': Failure;
  'Payment Sheet Fetch Error': Failure;
  'Payment Storage Error': Failure;

  'Add Membership Clicked': object;
  'Membership Document Pick Error': Failure & { membership_id: OptionalId };
  'Membership Document Upload Error': Failure & { membership_id: OptionalId };
  'Membership Item Clicked': { membership_id: OptionalId };
  'Pending Membership Clicked': { membership_id: OptionalId; user_membership_id: OptionalId };
};

type CaptchaScreen = { screen: 'signin' | 'signup-info' };

type StartEvents = {
  'Hardware Config No Match': { parentName: string; childrenNames: string; siblingNames: string };
  'Hardware BLE Key Error': HardwareFailure;
  'Hardware Status Check Error': HardwareFailure;
  'Image Carousel Load Error': Failure & { index: number };
  'Legal WebView Parse Error': Failure;
  'TOS Agreement Save Error': Failure;
  'Tutorial Rental Check Error': Failure;
  'Tutorial Save Error': Failure & { hardware_id?: OptionalId };
  'Tutorial Video Opened': WithHardwareType;

  'Location Permission - Dismissed': StartRentalLocation;
  'Location Settings Opened': StartRentalLocation;
  'Bluetooth Permission Modal Dismissed': BluetoothPermission;
  'Bluetooth Permission Settings Opened': BluetoothPermission;

  'Payment Method Selected': WithHardwareId &
    WithUserId & {
      user_phone: string;
      user_name: string;
      customer_id: OptionalText;
      payment_method: object | null | undefined;
      system_gid: OptionalText;
      resultData: unknown;
    };
  'Payment Validation Failed': WithHardwareId &
    WithUserId & {
      reason: OptionalText;
      payment_method_id: OptionalText;
      payment_method_type: OptionalText;
    };
  'Rental - Membership - Vexo deselected': object;
  'Rental - Membership - Vexo selected': object;
  'Rental Blocked - GPS Failure': WithHardwareId & WithUserId & { error_message: string };
  'Rental Blocked - Location Permission': StartRentalLocation &
    WithHardwareType & { stage?: 'completeRental' };
  'Rental Blocked - No Bluetooth Permission': WithHardwareId & WithUserId & WithHardwareType;
  'Rental Completion Error': HardwareFailure;
  'Rental Data Store Error': RentalFailure;
  'Rental Status Set Error': HardwareFailure;

  'Rental Starting': WithHardwareId &
    WithHardwareType &
    WithUserId &
    Position &
    WithTimestamp & { system_id: OptionalId; membership_id: OptionalId; coupon_id: OptionalId };
  'Rental Started': WithRentalId &
    WithHardwareId &
    WithHardwareType &
    WithTimestamp & { duration?: number };
  'Rental Start Error': HardwareFailure & WithHardwareType & { error_code?: string };
  'Rental Process Completed': WithRentalId & WithHardwareId & WithHardwareType & WithUserId;
  'Hardware Unlocking': WithHardwareId & WithHardwareType & WithRentalId & WithTimestamp;
  'Hardware Unlocked': WithHardwareId & WithHardwareType & WithRentalId & WithTimestamp;
  'Hardware Unlock Error': (RentalFailure & WithHardwareId & WithHardwareType) | LockActionError;
  'Hardware Unlock Mutation Error': WithHardwareId &
    WithHardwareType & { rental_gid: OptionalId; error: string };

  'BLE Missing Parameters': WithTimestamp &
    (
      | (WithRentalId & { missing: 'macAddress'; handler: string })
      | { missing_vendorId: boolean; missing_eKey: boolean; missing_passKey: boolean }
    );
  'BLE Permission Denied On Unlock': WithRentalId &
    WithHardwareId &
    WithTimestamp & { handler: string };
  'BLE Permission Granted After Settings Return': WithRentalId & WithHardwareId & WithTimestamp;
  'Bluetooth Keys Fetch Error': WithHardwareId &
    WithHardwareType & { vendor_id: OptionalText; error: string };
  'Bluetooth Unlock Keys Fetched': KeyFetch;
  'Bluetooth Unlock Missing Params': WithHardwareId &
    WithHardwareType & { vendor_id: OptionalText; missing_params: string };
  'Failed to Fetch Bluetooth Unlock Keys': KeyFetch & { error: string };
  'Noke Unlock Failed': RentalFailure;
  'Omni BLE Connect Timeout': LockTimeout;
  'Omni BLE Native Timeout': LockTimeout;
  'Omni Unlock Failed': RentalFailure;
  'Start Rental BLE Failure Redirect': RentalFailure & {
    ble_handler: string;
    error_type: 'BLUETOOTH_MAX_ATTEMPTS' | 'BLUETOOTH_TIMEOUT' | 'BLUETOOTH_UNLOCK_ERROR';
  };
  'Unlock Retry Attempt Failed': Failure & { attempt: number };
  'Unlock Retry Timeout': Failure;
  'Velkaro BLE Start Rental Timeout': LockTimeout;
  'Velkaro Controller Unlock Failed': RentalFailure;

  noke_photo: LockPhoto;
  swing_photo: LockPhoto;
  'Noke Photo Upload Error': RentalFailure;
  'Noke Upload Confirm Error': RentalFailure;
  'Swing Photo Upload Error': RentalFailure;
  'Swing Upload Confirm Error': RentalFailure;
  'THandle Photo Upload Error': RentalFailure;
  'THandle Upload Confirm Error': RentalFailure;
};

type KeyFetch = WithHardwareId &
  WithHardwareType &
  WithRentalId & { vendor_id: OptionalText; rental_gid: OptionalId };

type DashboardEvents = {
  'Active Rental Card Clicked': WithRentalId & WithHardwareType;
  'Rental History Item Clicked': WithRentalId;
  'Dashboard Refresh Error': Failure;
  'Dashboard Location Permission - Dismissed': DashboardLocation;
  'Dashboard Location Settings Opened': DashboardLocation;
  'Dashboard Location Tracking Started': DashboardLocation;
  'Dashboard Tracking Blocked - Location Permission': DashboardLocation;

  'End Rental Button Tapped': WithRentalId;
  'Invalid Rental Start Time': WithTimestamp & {
    start_time_str: OptionalText;
    rental_id?: OptionalId;
  };
  'Rental Timer Invalid Time': WithTimestamp;
  'Voucher Section Expanded': WithRentalId;
  early_end_redirect_to_issue_reporting: WithRentalId & {
    duration_seconds: number;
    grace_period: number;
    source: string;
  };

  'Lock Hardware Tapped': WithRentalId;
  'Unlock Hardware Tapped': WithRentalId & { handler: string };
  'BLE Lock Step Error': LockStepFailure;
  'BLE Unlock Step Error': LockStepFailure;
  'Remote Unlock Step Error': LockStepFailure;
  'BLE Permission Denied On Mid-Rental Unlock': WithRentalId & WithTimestamp & { handler: string };
  'BLE Unlock Error - Active Rental': RentalFailure;
  'Hardware Lock Error': LockActionError;
  'Hardware Lock Failed': LockActionFailed;
  'Hardware Locked Bluetooth': LockAction;
  'Hardware Locked Successfully': LockActionDone;
  'Hardware Unlock Failed': LockActionFailed;
  'Hardware Unlocked Bluetooth': LockAction;
  'Hardware Unlocked Remotely': LockAction;
  'Hardware Unlocked Successfully': LockActionDone;
  'Omni Unlock Error': RentalFailure;
  'Velkaro Mid-Rental Unlock Timeout': LockTimeout;
  'Velkaro Unlock Error': RentalFailure;

  'AXA BLE Check Lock State Failed': WithRentalId & WithTimestamp;
  'AXA BLE Connect Attempt Error': LockAttemptFailure;
  'AXA BLE Connect Timeout': WithRentalId & WithTimestamp;
  'AXA BLE Key Error': RentalFailure;
  'AXA BLE Max Connect Attempts': WithRentalId & WithTimestamp;
  'AXA BLE Max Unlock Attempts': WithRentalId & WithTimestamp;
  'AXA BLE Unlock Attempt Error': LockAttemptFailure;
  'AXA BLE Unlock Failed After Retries': WithRentalId & WithTimestamp;
  'AXA BLE Unlock Timeout': WithRentalId & WithTimestamp;
  'Bluetooth Permission Required - Check Lock State': BluetoothPermission;
  'Bluetooth Permission Required - Unlock Hardware': BluetoothPermission;
};

type ReturnStepEvents = {
  'End Rental Blocked - Location Permission': EndRentalLocation;
  'End Rental Permission - Continue with Limited': WithUserId & WithRentalId;
  'End Rental Permission - Dismissed': EndRentalLocation;
  'End Rental Settings Opened': EndRentalLocation;

  'BLE Permission Denied On End-Rental Omni Unlock': WithRentalId & WithTimestamp;
  'Bluetooth Permission Required - Lock Hardware': BluetoothPermission;
  'End Rental BLE Unlock Error': RentalFailure;
  'Noke Lock State Check Error': RentalFailure;
  'Noke Unlock Error': RentalFailure;
  'Omni BLE Native Unlock Timeout (end rental)': WithRentalId & WithTimestamp;
  'Omni BLE Unlock Timeout (end rental)': LockTimeout & { platform: string };
  'Omni Lock State Check Error': RentalFailure;
  'Omni Unlock Error (end rental)': RentalFailure;

  'Velkaro BLE Connection Event': VelkaroLockEvent & { value: string };
  'Velkaro BLE Device Found': VelkaroLockEvent & { mac_found: string; target_mac: string };
  'Velkaro BLE Lock State Event': VelkaroLockEvent & { value: string };
  'Velkaro BLE Native Log': VelkaroLockEvent & { message: string };
  'Velkaro BLE Permission Result': WithRentalId &
    WithTimestamp & { has_permission: boolean; platform: string };
  'Velkaro BLE Scan Timeout': VelkaroLockEvent;
  'Velkaro BLE Unlock Attempt': WithRentalId &
    WithHardwareId &
    WithTimestamp & {
      mac_address: string;
      resolved_mac: string;
      hardware_mac: string;
      hardware_product: string;
      platform: string;
    };
  'Velkaro BLE Unlock Timeout': LockTimeout & { platform: string };
  'Velkaro Controller Unlock Error': RentalFailure;
};

type ReturnEvents = {
  'End Rental Process Started': WithRentalId &
    WithHardwareId &
    WithHardwareType &
    Position &
    WithTimestamp & { duration_seconds: number };
  'End Rental Photo Captured': WithRentalId & WithHardwareId & WithTimestamp;
  'End Rental Photo Compression': WithRentalId &
    WithTimestamp & {
      original_size: number;
      compressed_size: number;
      result: 'Success' | `Error: ${string}`;
    };
  'End Rental Error': RentalFailure & { error_phase: EndRentalErrorPhase };
  'End Rental ERP Audit': WithRentalId &
    WithHardwareId &
    WithTimestamp & {
      hardware_product: OptionalText;
      has_photo: boolean;
      enable_photo_end_rental_raw: unknown;
      enable_photo_end_rental_resolved: boolean;
      ble_unlock_failed: boolean;
      system_data_loaded: boolean;
    };
  'End Rental Retry Clicked': WithRentalId & { step: OptionalText };
  'End Rental Support Chat Opened': WithRentalId;
  'End Rental Upload Confirm Error': RentalFailure & { phase?: 'hull_photo' };
  'Optimistic End Rental': Position & {
    phone: string;
    rentalId: OptionalId;
    hardwareId: OptionalId;
    process: 'optimistic_init' | 'optimistic_error';
  };
  'Optimistic Update Error': RentalFailure;

  end_rental_photo_confirmation_started: WithRentalId & WithHardwareId;
  end_rental_photo_upload_confirmed: WithRentalId &
    WithHardwareId & { image_url: OptionalText; success: true };
  end_rental_photo_upload_failed: WithRentalId & WithHardwareId & { error: string };

  'Rental Completed': WithRentalId &
    WithHardwareId &
    WithHardwareType &
    WithTimestamp & { duration_seconds: number; amount_charged: number; currency: string };
  'Rental Rating Submitted': WithRentalId & WithTimestamp & { rating: number };
  'Receipt Screen Closed': WithRentalId;
  'Voucher Error': RentalFailure & { coupon_code: string };
};

type ReportEvents = {
  'Report Photo Upload Error': {
    phone: string;
    rentalId: OptionalId;
    error: string;
    hardwareId?: OptionalId;
  };
  'Damage Photo Upload Error': RentalFailure & { category: OptionalText };
  'Early End Photo Upload Error': RentalFailure;
  'Report Issue Photo Upload Error': RentalFailure;
  'Report Issue Upload Confirm Error': RentalFailure;
  early_end_photo_upload_started: WithRentalId & { scenario: 'early_end' };
  early_end_photo_upload_completed: WithRentalId & { scenario: 'early_end' };
  early_end_photo_upload_failed: WithRentalId & { error: string };

  'Issue Report Submission Error': RentalFailure;
  'Issue Tag Selected': { tag_id: string };
  issue_reporting_cancelled: IssueFlow & { source: OptionalText };
  issue_reporting_data_collected: IssueFlow &
    WithHardwareType & {
      tags: string[];
      creates_maintenance: boolean;
      has_note: boolean;
      has_photo: boolean;
    };
  issue_reporting_screen_viewed: IssueFlow & WithHardwareType & { source: OptionalText };

  'Pre-Rental Check Cancelled': WithRentalId & WithHardwareType;
  'Pre-Rental Check Opened': WithRentalId & WithHardwareType;
  'Pre-Rental Check Photo Upload Failed': WithRentalId &
    WithHardwareType & { tag: OptionalText; error: string };
  'Pre-Rental Check Submitted': WithRentalId &
    WithHardwareType & { tag: OptionalText; has_note: boolean };
  'Pre-Rental Check Unsafe - Auto Cancel': WithRentalId & WithHardwareType;

  hull_check_completed: HullCheck & {
    has_damage: false;
    image_id: OptionalText;
    photo_uploaded: boolean;
  };
  hull_check_safe_to_proceed: HullCheck;
  hull_check_screen_viewed: HullCheck & {
    user_report_damage: string;
    user_reported_no_damage: string;
    is_recovery: boolean;
  };
  hull_photo_capture_cancelled: HullCheck;
  hull_photo_confirmed_no_damage: HullCheck & PhotoUpload;
  hull_photo_upload_confirmed: HullCheck & PhotoUpload & { success: true };
  hull_photo_upload_failed: HullCheck & PhotoUpload & { error: string };

  'Damage Report Check Error': Failure;
  'Damage Report Clear Error': Failure;
  'Damage Report Save Error': Failure;
  damage_closeup_photo_captured: WithRentalId & { has_note: boolean };
  damage_report_back_button_acknowledged: HullCheck;
  damage_report_cancelled: HullCheck;
  damage_report_completed: HullCheck & {
    has_note: boolean;
    note_length: number;
    has_damage_photo: true;
  };
  damage_report_completed_from_recovery: WithRentalId & { type: string };
  damage_report_expired: WithRentalId & { type: string; hours_elapsed: number };
  damage_report_initiated: WithRentalId;
  damage_report_pending_saved: WithRentalId & { type: string; hardware_product_name: string };
  damage_report_photos_uploaded: HullCheck & { damage_photo_uploaded: boolean };
  damage_report_recovery_acknowledged: HullCheck;
  damage_report_upload_confirmed: PhotoUpload & { success: true };
  damage_report_upload_failed: PhotoUpload & { error: string };
  damage_report_upload_started: PhotoUpload;
  force_navigate_to_damage_report: WithRentalId & { from_path: string };
  rental_requires_damage_report: WithRentalId & { hardware_product_name: string };
};

type IssueFlow = WithRentalId & { scenario: OptionalText };

export type IssueFlowPrefix = 'early_end_issue' | 'damage_report' | 'start_issue';

type IssueFlowEvents = {
  [Name in `${IssueFlowPrefix}_flow_started`]: IssueFlow &
    WithHardwareType & { source: OptionalText };
} & {
  [Name in `${IssueFlowPrefix}_photo_captured`]: IssueFlow & { has_note: boolean };
} & {
  [Name in `${IssueFlowPrefix}_back_to_camera`]: IssueFlow;
} & {
  [Name in `${IssueFlowPrefix}_flow_cancelled`]: IssueFlow & { step: 'camera' };
} & {
  [Name in `${IssueFlowPrefix}_submission_error`]: IssueFlow & { error: string };
} & {
  [Name in `${Exclude<IssueFlowPrefix, 'damage_report'>}_submitted`]: IssueSubmission;
} & {
  /** The issue report sends the first of these types, the hull check the second. */
  damage_report_submitted:
    | IssueSubmission
    | (WithRentalId & { has_note: boolean; note_length: number });
};

type IssueSubmission = IssueFlow & {
  tags: string[];
  has_note: boolean;
  has_photo: boolean;
  duration_at_report: number | undefined;
};

/** The name ends with the button's label, in English or in the rider's language. */
type ButtonEvents = {
  [Name in `Button Clicked - ${string}`]: WithRentalId & WithHardwareId & WithTimestamp;
};

/** All analytics events: their names and properties. */
export type Events = AppEvents &
  PositionEvents &
  LiveActivityEvents &
  AccountEvents &
  StartEvents &
  DashboardEvents &
  ReturnStepEvents &
  ReturnEvents &
  ReportEvents &
  IssueFlowEvents &
  ButtonEvents;
