/**
 * By the rental's gid: the voucher that its rider has applied last, perhaps still on its way. One that
 * arrives after the end of the ride takes nothing off its price.
 */
export const voucherUnderWay = new Map<string, Promise<unknown>>();
