export { BenefitsText, MembershipText, StepButton, VexoLogoContainer } from './cardParts';
export { changeMembership, useIsMembershipChanging } from './changeMembership';
export { RentalDetailsGrid } from './details/RentalDetailsGrid';
export { needsCard } from './needsCard';
export { PaymentMethodStepComponent } from './PaymentMethodStepComponent';
export { PricingComponent } from './prices/PricingComponent';
export { PricingComponentSkeleton } from './prices/PricingComponentSkeleton';
export { GuestPassPromoScreen } from './promotion/GuestPassPromoScreen';
export { VexoLogo } from './VexoLogo';
