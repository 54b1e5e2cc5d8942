import { Circle, Path } from 'react-native-svg';

/** A white camera within the square from 10 to 31. */
export function CameraGlyph() {
  return (
    <>
      <Path
        fill="white"
        fillRule="evenodd"
        d="M12.2 15h3.4l1.5-2.3q.4-.7 1.2-.7h4.4q.8 0 1.2.7L25.4 15h3.4q2.2 0 2.2 2.2v9.6q0 2.2-2.2 2.2H12.2Q10 29 10 26.8v-9.6q0-2.2 2.2-2.2ZM20.5 16.4a5.2 5.2 0 1 0 0 10.4 5.2 5.2 0 0 0 0-10.4Z"
      />
      <Circle cx={20.5} cy={21.6} r={3.4} fill="white" />
    </>
  );
}
