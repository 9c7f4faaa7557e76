export default function StreamRoomPage() {
  return null;
}
