import { useState, type ComponentProps, type ComponentPropsWithRef } from 'react';
import { ScrollView } from 'react-native';

import { SoftEdge } from '@/shell/back-button';

import { TopMembershipDetails } from './TopMembershipDetails';

/** So far up, the head's words come under the back button. */
const HEAD_LEAVES = 16;

type MembershipScrollProps = Omit<ComponentPropsWithRef<typeof ScrollView>, 'onScroll'> & {
  head: ComponentProps<typeof TopMembershipDetails>;
};

/** A membership's page, from its head down. */
export function MembershipScroll({ head, children, ...props }: MembershipScrollProps) {
  const [isHeadShown, setHeadShown] = useState(true);
  return (
    <>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setHeadShown(nativeEvent.contentOffset.y < HEAD_LEAVES)}
        {...props}
      >
        <TopMembershipDetails {...head} />
        {children}
      </ScrollView>
      <SoftEdge isShown={!isHeadShown} />
    </>
  );
}
