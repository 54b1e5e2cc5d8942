import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Rental } from '@/services/records';

import { StepScroll } from './frame/StepScroll';
import { TopHardwareDetails } from './kit/TopHardwareDetails';

type RentalDetailsLayoutProps = {
  /** Shows the rental's unit above the steps. */
  rental?: Rental;
  /** The step cards. */
  children?: ReactNode;
  /** Below the steps, usually a `StepBar`. */
  bar: ReactNode;
};

/** The layout of every list of steps: the unit, the steps, and the bar below them. */
export function RentalDetailsLayout({ rental, children, bar }: RentalDetailsLayoutProps) {
  const { number, hardware_product_name } = rental?.hardware ?? {};
  const productName = hardware_product_name ?? '';
  return (
    <View style={styles.frame}>
      <StepScroll
        title={rental && `${productName} ${number ?? ''}`}
        banner={
          rental && (
            <TopHardwareDetails
              system_gid={rental.system?.id}
              hardwareNumber={number ?? 0}
              productName={productName}
            />
          )
        }
      >
        {children}
      </StepScroll>
      {bar}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'white' } });
