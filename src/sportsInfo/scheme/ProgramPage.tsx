export default function ProgramPage() {
  return null;
}
