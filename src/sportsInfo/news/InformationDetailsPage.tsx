export default function InformationDetailsPage() {
  return null;
}
