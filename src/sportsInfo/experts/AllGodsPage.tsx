export default function AllGodsPage() {
  return null;
}
