import { View } from 'react-native';

/** The short bar at the top of a sheet that can be dragged. */
export const SheetHandle = () => (
  <View
    style={{
      alignSelf: 'center',
      width: 40,
      height: 4,
      marginVertical: 10,
      borderRadius: 2,
      backgroundColor: '#CBD5E1',
    }}
  />
);

// Browsers would take the way of a finger for a scroll, and a mouse's for a selection.
export const draggable = { cursor: 'grab', touchAction: 'none', userSelect: 'none' } as object;
