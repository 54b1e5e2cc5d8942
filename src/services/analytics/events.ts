import type { LegacyId } from '@/services/records';

/** As the sending screen holds it; absent while it is not known. */
export type Id = LegacyId | null | undefined;
export type Text = string | null | undefined;

type OfRental = { rental_id: Id };
type OfHardware = { hardware_id: Id };
type OfUser = { user_id: Id };
type OfHardwareType = { hardware_type: Text };

/** `timestamp` is the moment of sending as ISO text; `failureDetails` makes both. */
type Failure = { error_message: string; timestamp: string };
type RentalFailure = Failure & OfRental;
type HardwareFailure = Failure & OfHardware;
type At = { timestamp: string };

type Position = { latitude: number | null | undefined; longitude: number | null | undefined };

type PermissionStatus = { permission_status: Text };
type BluetoothPermission = OfHardware & OfUser & { rental_id?: Id; step_id?: string };
type DashboardLocation = OfUser & PermissionStatus & { active_rentals: number };
type EndRentalLocation = OfUser & OfRental & PermissionStatus;
type StartRentalLocation = OfHardware & OfUser & PermissionStatus;

type LockAttemptFailure = RentalFailure & { attempt: number };
type LockStepFailure = RentalFailure & { step: string };
type UnlockRun = OfHardware & OfRental & OfUser;
type UnlockRunDone = UnlockRun & { process_type: string; remote_success: boolean };
type UnlockRunFailure = RentalFailure & OfHardware & { action: string; step: string };
type UnlockRunFailed = UnlockRun & { step: string; error: string };
type MacTimeout = OfRental & At & { mac_address: Text };
type BoardEvent = OfRental & At & { step_id: string; platform: string };

type LockPhoto = OfRental & {
  category: string;
  source: string;
  success?: true;
  error?: string;
};
type PhotoUpload = OfRental & { category: string };
type HullCheck = OfRental & { source: Text };

type LiveActivity = OfRental & { activity_id: Text };
type LiveActivityFailure = OfRental & { error_message: string; error_stack?: string };

export type EndRentalErrorPhase = 'api_request' | 'photo_upload';
export type LiveActivityErrorType =
  | 'conversion_failed'
  | 'start_failed'
  | 'update_failed'
  | 'interval_error'
  | 'stop_failed';

/** What `trackScreenView` takes for each screen. */
export type ScreenParams = {
  Dashboard: [{ active_rental_count: number; completed_rental_count: number }];
  'QR Scanner': [];
  'Hardware Details': [OfHardware & OfHardwareType];
  'Active Rental': [OfRental];
  'End Rental': [OfRental];
  'Rental Receipt': [OfRental];
  'Noke Start Rental': [OfRental];
  'Swing Start Rental': [OfRental];
  'THandle Start Rental': [OfRental];
  Memberships: [];
};

type AppEvents = {
  'App launched': At & { user_id: string };
  'App Backgrounded': { screen: string; rental_id?: Id; hardware_id?: Id };
  'App Foregrounded': {
    screen: string;
    time_in_background_seconds: number;
    rental_id?: Id;
    hardware_id?: Id;
  };
  'App Update Check Error': Failure;
  'Initial URL Handling Error': Failure;
  'Camera Capture Error': Failure;
  'Camera Permission Request Error': Failure;
  'Screen View': At & { page_name: keyof ScreenParams; page_params?: object };

  'Device Token': {
    /** Called "token" it would pass for the project's own, and the service would drop the event. */
    deviceToken: string;
    deviceId: Text;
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
  CurrentLocationError: { error: string; mode: string; rental_id?: Id };
  GPSAccuracyInfo: {
    accuracy: number;
    threshold: number;
    mode: string;
    context: 'get_current_location';
    rental_id?: Id;
  };
  LocationFiltered: Position & {
    accuracy: number;
    threshold: number;
    mode: string;
    rental_id?: Id;
  };

  'Location Permission Check Error': Failure;
  'Location Permission Request Error': Failure;
  'Location Settings Open Error': Failure;
  'Service Area Location Error': Failure;

  'Location Check Continue Despite Error': OfRental & OfUser & At;
  'Location Check Error': OfRental & { error_message: string };
  'Location Check GPS Failed': OfRental & { error_message: string };
  'Location Check GPS Fallback': OfRental & { initial_error: string };
  'Location Check GPS Obtained': OfRental &
    Position & { accuracy: number | null; gps_mode: 'BestForNavigation' | 'Balanced' };
  'Location Check Result': OfRental & {
    status: number;
    gps_source: unknown;
    station: unknown;
    error_message: Text;
    in_service_zone: unknown;
  };
};

type LiveActivityEvents = {
  'Live Activity Cleanup': OfRental & { action: 'stopping_inactive' };
  'Live Activity Cleanup Error': Failure;
  'Live Activity Error': LiveActivity &
    Failure & { error_type: LiveActivityErrorType; additional_data: unknown };
  'Live Activity Interval Update Failed': LiveActivity & { error_message: string };
  'Live Activity Processing Error': LiveActivityFailure;
  'Live Activity Stale Detected': LiveActivity &
    At & { last_update_time: string; time_since_update_ms: number };
  'Live Activity Start Attempt': OfRental & {
    device_type: Text;
    device_number: Id;
    start_time: string;
    return_time: string;
    platform: 'android';
    os_version: Id;
    device_model: string;
  };
  'Live Activity Start Exception': LiveActivityFailure;
  'Live Activity Start Failed': OfRental & {
    error_message: string;
    platform: 'android';
    os_version: Id;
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
    os_version: Id;
    android_version: Id;
    model: string;
    brand: string;
    manufacturer: string;
  };
  'Live Activity Update Exception': LiveActivity & LiveActivityFailure;
  'Live Activity Update Failed': LiveActivity & { error_message: string };
};

type AccountEvents = {
  'Captcha Opened': At & CaptchaScreen;
  'Captcha Verified': At & CaptchaScreen & { tokenLength: number };
  'Captcha Expired': At & CaptchaScreen;
  'Captcha Error': At & CaptchaScreen & { error_message?: string; error_details?: unknown };
  'Captcha Login Mutation': At & { tokenLength: number };
  'Captcha Signup Mutation': At & { tokenLength: number };
  'Sign Up Info Error': Failure;
  'User Settings Update Error': Failure;
  'HubSpot WebView Error': Failure;

  'Payment Card Setup Warning': Failure;
  'Payment Method Attach Error': Failure;
  'Payment Method Detach Error': Failure;
  'Payment Method Details Error': At & { error_message?: string };
  'Payment Method Fetch Error': Failure;
  'Payment Method Save Error': Failure & { screen: 'profile' | 'hardware'; hardware_id?: Id };
  'Payment Option Retrieval Error': Failure;
  'Payment Sheet Fetch Error': Failure;
  'Payment Storage Error': Failure;

  'Add Membership Clicked': object;
  'Membership Document Pick Error': Failure & { membership_id: Id };
  'Membership Document Upload Error': Failure & { membership_id: Id };
  'Membership Item Clicked': { membership_id: Id };
  'Pending Membership Clicked': { membership_id: Id; user_membership_id: Id };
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
  'Tutorial Save Error': Failure & { hardware_id?: Id };
  'Tutorial Video Opened': OfHardwareType;

  'Location Permission - Dismissed': StartRentalLocation;
  'Location Settings Opened': StartRentalLocation;
  'Bluetooth Permission Modal Dismissed': BluetoothPermission;
  'Bluetooth Permission Settings Opened': BluetoothPermission;

  'Payment Method Selected': OfHardware &
    OfUser & {
      user_phone: string;
      user_name: string;
      customer_id: Text;
      payment_method: object | null | undefined;
      system_gid: Text;
      resultData: unknown;
    };
  'Payment Validation Failed': OfHardware &
    OfUser & {
      reason: Text;
      payment_method_id: Text;
      payment_method_type: Text;
    };
  'Rental - Membership - Vexo deselected': object;
  'Rental - Membership - Vexo selected': object;
  'Rental Blocked - GPS Failure': OfHardware & OfUser & { error_message: string };
  'Rental Blocked - Location Permission': StartRentalLocation &
    OfHardwareType & { stage?: 'completeRental' };
  'Rental Blocked - No Bluetooth Permission': OfHardware & OfUser & OfHardwareType;
  'Rental Completion Error': HardwareFailure;
  'Rental Data Store Error': RentalFailure;
  'Rental Status Set Error': HardwareFailure;

  'Rental Starting': OfHardware &
    OfHardwareType &
    OfUser &
    Position &
    At & { system_id: Id; membership_id: Id; coupon_id: Id };
  'Rental Started': OfRental & OfHardware & OfHardwareType & At & { duration?: number };
  'Rental Start Error': HardwareFailure & OfHardwareType & { error_code?: string };
  'Rental Process Completed': OfRental & OfHardware & OfHardwareType & OfUser;
  'Hardware Unlocking': OfHardware & OfHardwareType & OfRental & At;
  'Hardware Unlocked': OfHardware & OfHardwareType & OfRental & At;
  'Hardware Unlock Error': (RentalFailure & OfHardware & OfHardwareType) | UnlockRunFailure;
  'Hardware Unlock Mutation Error': OfHardware & OfHardwareType & { rental_gid: Id; error: string };

  'BLE Missing Parameters': At &
    (
      | (OfRental & { missing: 'macAddress'; handler: string })
      | { missing_vendorId: boolean; missing_eKey: boolean; missing_passKey: boolean }
    );
  'BLE Permission Denied On Unlock': OfRental & OfHardware & At & { handler: string };
  'BLE Permission Granted After Settings Return': OfRental & OfHardware & At;
  'Bluetooth Keys Fetch Error': OfHardware & OfHardwareType & { vendor_id: Text; error: string };
  'Bluetooth Unlock Keys Fetched': KeyFetch;
  'Bluetooth Unlock Missing Params': OfHardware &
    OfHardwareType & { vendor_id: Text; missing_params: string };
  'Failed to Fetch Bluetooth Unlock Keys': KeyFetch & { error: string };
  'Noke Unlock Failed': RentalFailure;
  'Omni BLE Connect Timeout': MacTimeout;
  'Omni BLE Native Timeout': MacTimeout;
  'Omni Unlock Failed': RentalFailure;
  'Start Rental BLE Failure Redirect': RentalFailure & {
    ble_handler: string;
    error_type: 'BLUETOOTH_MAX_ATTEMPTS' | 'BLUETOOTH_TIMEOUT' | 'BLUETOOTH_UNLOCK_ERROR';
  };
  'Unlock Retry Attempt Failed': Failure & { attempt: number };
  'Unlock Retry Timeout': Failure;
  'Velkaro BLE Start Rental Timeout': MacTimeout;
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

type KeyFetch = OfHardware & OfHardwareType & OfRental & { vendor_id: Text; rental_gid: Id };

type DashboardEvents = {
  'Active Rental Card Clicked': OfRental & OfHardwareType;
  'Rental History Item Clicked': OfRental;
  'Dashboard Refresh Error': Failure;
  'Dashboard Location Permission - Dismissed': DashboardLocation;
  'Dashboard Location Settings Opened': DashboardLocation;
  'Dashboard Location Tracking Started': DashboardLocation;
  'Dashboard Tracking Blocked - Location Permission': DashboardLocation;

  'End Rental Button Tapped': OfRental;
  'Invalid Rental Start Time': At & { start_time_str: Text; rental_id?: Id };
  'Rental Timer Invalid Time': At;
  'Voucher Section Expanded': OfRental;
  early_end_redirect_to_issue_reporting: OfRental & {
    duration_seconds: number;
    grace_period: number;
    source: string;
  };

  'Lock Hardware Tapped': OfRental;
  'Unlock Hardware Tapped': OfRental & { handler: string };
  'BLE Lock Step Error': LockStepFailure;
  'BLE Unlock Step Error': LockStepFailure;
  'Remote Unlock Step Error': LockStepFailure;
  'BLE Permission Denied On Mid-Rental Unlock': OfRental & At & { handler: string };
  'BLE Unlock Error - Active Rental': RentalFailure;
  'Hardware Lock Error': UnlockRunFailure;
  'Hardware Lock Failed': UnlockRunFailed;
  'Hardware Locked Bluetooth': UnlockRun;
  'Hardware Locked Successfully': UnlockRunDone;
  'Hardware Unlock Failed': UnlockRunFailed;
  'Hardware Unlocked Bluetooth': UnlockRun;
  'Hardware Unlocked Remotely': UnlockRun;
  'Hardware Unlocked Successfully': UnlockRunDone;
  'Omni Unlock Error': RentalFailure;
  'Velkaro Mid-Rental Unlock Timeout': MacTimeout;
  'Velkaro Unlock Error': RentalFailure;

  'AXA BLE Check Lock State Failed': OfRental & At;
  'AXA BLE Connect Attempt Error': LockAttemptFailure;
  'AXA BLE Connect Timeout': OfRental & At;
  'AXA BLE Key Error': RentalFailure;
  'AXA BLE Max Connect Attempts': OfRental & At;
  'AXA BLE Max Unlock Attempts': OfRental & At;
  'AXA BLE Unlock Attempt Error': LockAttemptFailure;
  'AXA BLE Unlock Failed After Retries': OfRental & At;
  'AXA BLE Unlock Timeout': OfRental & At;
  'Bluetooth Permission Required - Check Lock State': BluetoothPermission;
  'Bluetooth Permission Required - Unlock Hardware': BluetoothPermission;
};

type ReturnStepEvents = {
  'End Rental Blocked - Location Permission': EndRentalLocation;
  'End Rental Permission - Continue with Limited': OfUser & OfRental;
  'End Rental Permission - Dismissed': EndRentalLocation;
  'End Rental Settings Opened': EndRentalLocation;

  'BLE Permission Denied On End-Rental Omni Unlock': OfRental & At;
  'Bluetooth Permission Required - Lock Hardware': BluetoothPermission;
  'End Rental BLE Unlock Error': RentalFailure;
  'Noke Lock State Check Error': RentalFailure;
  'Noke Unlock Error': RentalFailure;
  'Omni BLE Native Unlock Timeout (end rental)': OfRental & At;
  'Omni BLE Unlock Timeout (end rental)': MacTimeout & { platform: string };
  'Omni Lock State Check Error': RentalFailure;
  'Omni Unlock Error (end rental)': RentalFailure;

  'Velkaro BLE Connection Event': BoardEvent & { value: string };
  'Velkaro BLE Device Found': BoardEvent & { mac_found: string; target_mac: string };
  'Velkaro BLE Lock State Event': BoardEvent & { value: string };
  'Velkaro BLE Native Log': BoardEvent & { message: string };
  'Velkaro BLE Permission Result': OfRental & At & { has_permission: boolean; platform: string };
  'Velkaro BLE Scan Timeout': BoardEvent;
  'Velkaro BLE Unlock Attempt': OfRental &
    OfHardware &
    At & {
      mac_address: string;
      resolved_mac: string;
      hardware_mac: string;
      hardware_product: string;
      platform: string;
    };
  'Velkaro BLE Unlock Timeout': MacTimeout & { platform: string };
  'Velkaro Controller Unlock Error': RentalFailure;
};

type ReturnEvents = {
  'End Rental Process Started': OfRental &
    OfHardware &
    OfHardwareType &
    Position &
    At & { duration_seconds: number };
  'End Rental Photo Captured': OfRental & OfHardware & At;
  'End Rental Photo Compression': OfRental &
    At & {
      original_size: number;
      compressed_size: number;
      result: 'Success' | `Error: ${string}`;
    };
  'End Rental Error': RentalFailure & { error_phase: EndRentalErrorPhase };
  'End Rental ERP Audit': OfRental &
    OfHardware &
    At & {
      hardware_product: Text;
      has_photo: boolean;
      enable_photo_end_rental_raw: unknown;
      enable_photo_end_rental_resolved: boolean;
      ble_unlock_failed: boolean;
      system_data_loaded: boolean;
    };
  'End Rental Retry Clicked': OfRental & { step: Text };
  'End Rental Support Chat Opened': OfRental;
  'End Rental Upload Confirm Error': RentalFailure & { phase?: 'hull_photo' };
  'Optimistic End Rental': Position & {
    phone: string;
    rentalId: Id;
    hardwareId: Id;
    process: 'optimistic_init' | 'optimistic_error';
  };
  'Optimistic Update Error': RentalFailure;

  end_rental_photo_confirmation_started: OfRental & OfHardware;
  end_rental_photo_upload_confirmed: OfRental & OfHardware & { image_url: Text; success: true };
  end_rental_photo_upload_failed: OfRental & OfHardware & { error: string };

  'Rental Completed': OfRental &
    OfHardware &
    OfHardwareType &
    At & { duration_seconds: number; amount_charged: number; currency: string };
  'Rental Rating Submitted': OfRental & At & { rating: number };
  'Receipt Screen Closed': OfRental;
  'Voucher Error': RentalFailure & { coupon_code: string };
};

type ReportEvents = {
  'Report Photo Upload Error': { phone: string; rentalId: Id; error: string; hardwareId?: Id };
  'Damage Photo Upload Error': RentalFailure & { category: Text };
  'Early End Photo Upload Error': RentalFailure;
  'Report Issue Photo Upload Error': RentalFailure;
  'Report Issue Upload Confirm Error': RentalFailure;
  early_end_photo_upload_started: OfRental & { scenario: 'early_end' };
  early_end_photo_upload_completed: OfRental & { scenario: 'early_end' };
  early_end_photo_upload_failed: OfRental & { error: string };

  'Issue Report Submission Error': RentalFailure;
  'Issue Tag Selected': { tag_id: string };
  issue_reporting_cancelled: IssueFlow & { source: Text };
  issue_reporting_data_collected: IssueFlow &
    OfHardwareType & {
      tags: string[];
      creates_maintenance: boolean;
      has_note: boolean;
      has_photo: boolean;
    };
  issue_reporting_screen_viewed: IssueFlow & OfHardwareType & { source: Text };

  'Pre-Rental Check Cancelled': OfRental & OfHardwareType;
  'Pre-Rental Check Opened': OfRental & OfHardwareType;
  'Pre-Rental Check Photo Upload Failed': OfRental & OfHardwareType & { tag: Text; error: string };
  'Pre-Rental Check Submitted': OfRental & OfHardwareType & { tag: Text; has_note: boolean };
  'Pre-Rental Check Unsafe - Auto Cancel': OfRental & OfHardwareType;

  hull_check_completed: HullCheck & { has_damage: false; image_id: Text; photo_uploaded: boolean };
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
  damage_closeup_photo_captured: OfRental & { has_note: boolean };
  damage_report_back_button_acknowledged: HullCheck;
  damage_report_cancelled: HullCheck;
  damage_report_completed: HullCheck & {
    has_note: boolean;
    note_length: number;
    has_damage_photo: true;
  };
  damage_report_completed_from_recovery: OfRental & { type: string };
  damage_report_expired: OfRental & { type: string; hours_elapsed: number };
  damage_report_initiated: OfRental;
  damage_report_pending_saved: OfRental & { type: string; hardware_product_name: string };
  damage_report_photos_uploaded: HullCheck & { damage_photo_uploaded: boolean };
  damage_report_recovery_acknowledged: HullCheck;
  damage_report_upload_confirmed: PhotoUpload & { success: true };
  damage_report_upload_failed: PhotoUpload & { error: string };
  damage_report_upload_started: PhotoUpload;
  force_navigate_to_damage_report: OfRental & { from_path: string };
  rental_requires_damage_report: OfRental & { hardware_product_name: string };
};

type IssueFlow = OfRental & { scenario: Text };

/** The start of the event names of one issue-reporting flow. */
export type IssueFlowPrefix = 'early_end_issue' | 'damage_report' | 'start_issue';

type IssueFlowEvents = {
  [Name in `${IssueFlowPrefix}_flow_started`]: IssueFlow & OfHardwareType & { source: Text };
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
  /** Sent by the flow and, in the second form, by the hull check. */
  damage_report_submitted:
    | IssueSubmission
    | (OfRental & { has_note: boolean; note_length: number });
};

type IssueSubmission = IssueFlow & {
  tags: string[];
  has_note: boolean;
  has_photo: boolean;
  duration_at_report: number | undefined;
};

/** The button's label ends the name, in the rider's language. */
type ButtonEvents = {
  [Name in `Button Clicked - ${string}`]: OfRental & OfHardware & At;
};

/** Everything that is measured. */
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
