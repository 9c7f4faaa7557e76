export default function AnchorPage() {
  return null;
}
