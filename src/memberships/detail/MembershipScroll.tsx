import { useState, type ComponentProps, type ComponentPropsWithRef } from 'react';
import { ScrollView } from 'react-native';

import { TopFade } from '@/shell/back-button';

import { TopMembershipDetails } from './TopMembershipDetails';

/** Scrolled this far, the header's text lies under the back button. */
const HEADER_COVERED_AT = 16;

type MembershipScrollProps = Omit<ComponentPropsWithRef<typeof ScrollView>, 'onScroll'> & {
  header: ComponentProps<typeof TopMembershipDetails>;
};

export function MembershipScroll({ header, children, ...props }: MembershipScrollProps) {
  const [isHeaderShown, setHeaderShown] = useState(true);
  return (
    <>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setHeaderShown(nativeEvent.contentOffset.y < HEADER_COVERED_AT)
        }
        {...props}
      >
        <TopMembershipDetails {...header} />
        {children}
      </ScrollView>
      <TopFade isShown={!isHeaderShown} />
    </>
  );
}
