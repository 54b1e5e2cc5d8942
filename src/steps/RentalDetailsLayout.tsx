import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StepScroll } from './frame/StepScroll';
import { TopHardwareDetails } from './kit/TopHardwareDetails';

type RentalDetailsLayoutProps = {
  /** Shown above the steps. */
  hardware?: { number?: number | string | null; type?: string | null; system_gid?: string | null };
  /** The step cards. */
  children?: ReactNode;
  /** What leads on from the list: usually a `StepBar`. */
  bar: ReactNode;
};

/** The frame of every list of steps: the hardware, the steps, and the bar that leads on. */
export function RentalDetailsLayout({ hardware, children, bar }: RentalDetailsLayoutProps) {
  return (
    <View style={styles.frame}>
      <StepScroll
        title={hardware && `${hardware.type ?? ''} ${hardware.number ?? ''}`}
        banner={
          hardware && (
            <TopHardwareDetails
              system_gid={hardware.system_gid}
              hardwareNumber={hardware.number ?? 0}
              productName={hardware.type ?? ''}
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
