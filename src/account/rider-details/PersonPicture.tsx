import { StyleSheet } from 'react-native';

import { Column, Icon } from '@/theme';

/** Stands for the rider, who has no picture. */
export function PersonPicture() {
  return (
    <Column style={styles.disc} aria-hidden>
      <Icon name="person-outline" size={64} color="white" />
    </Column>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 130,
    height: 130,
    borderRadius: 65,
    backgroundColor: '#C7CDD3',
  },
});
