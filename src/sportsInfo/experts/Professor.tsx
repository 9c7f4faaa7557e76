export default function Professor() {
  return null;
}
