export { BenefitsText, MembershipText, StepButton, VexoLogoContainer } from './cardParts';
export { PricingComponent } from './prices/PricingComponent';
export { PricingComponentSkeleton } from './prices/PricingComponentSkeleton';
export { GuestPassPromoScreen } from './promotion/GuestPassPromoScreen';
export { VexoLogo } from './VexoLogo';
