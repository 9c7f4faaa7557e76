export default function BrokeNews() {
  return null;
}
