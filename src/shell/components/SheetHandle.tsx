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

/** Keeps browsers from scrolling, or selecting text, while something is dragged. */
export const draggable = { cursor: 'grab', touchAction: 'none', userSelect: 'none' } as object;
