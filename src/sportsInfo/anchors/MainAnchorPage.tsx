export default function MainAnchorPage() {
  return null;
}
