export default function Failure(): never {
  throw new Error('This screen cannot be drawn');
}
