export default function Information() {
  return null;
}
