import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { OnHardwareBack } from './hardwareBack.types';

export const onHardwareBack: OnHardwareBack = handler => simulatedPhone.onHardwareBack(handler);
