import { StyleSheet } from 'react-native';
import { RemoteImage } from '../RemoteImage';
import { PACKET } from './packetLook';
import type { PacketPictures } from './RedPacketWorker';

/** The packet itself. The site draws it; without its pictures there is only what stands on it. */
export function RedPacketBackground({
  pictures,
  shown,
}: {
  pictures: PacketPictures;
  shown: 'sealed' | 'win' | 'lose';
}) {
  const { sealed, win, lose } = pictures;
  if (!sealed && !win && !lose) return null;
  return <RemoteImage uri={pictures[shown]} style={styles.packet} resizeMode="contain" placeholder={false} />;
}

const styles = StyleSheet.create({ packet: { ...StyleSheet.absoluteFill, ...PACKET } });
