import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Rental } from '@/services/records';

import { StepScroll } from './frame/StepScroll';
import { TopHardwareDetails } from './kit/TopHardwareDetails';

type RentalDetailsLayoutProps = {
  /** Its unit is named above the steps. */
  rental?: Rental;
  /** The step cards. */
  children?: ReactNode;
  /** What leads on from the list: usually a `StepBar`. */
  bar: ReactNode;
};

/** The frame of every list of steps: the hardware, the steps, and the bar that leads on. */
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
