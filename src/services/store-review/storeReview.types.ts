/** Asks the rider for a rating inside the app, where the phone's app store offers that. */
export type StoreReview = {
  canAsk(): Promise<boolean>;
  ask(): Promise<void>;
};
