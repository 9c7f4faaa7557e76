export default function MoreAnchorPage() {
  return null;
}
