/*
 * Shows the reason for a failed draw, with a button beneath it that calls `onConfirmClick`.
 */
import { StyleSheet, Text } from 'react-native';
import { PictureButton } from './PictureButton';
import { packetTexts } from './packetLook';
import type { PacketPictures } from './RedPacketWorker';

interface Props {
  /**
   * Decides only the colour of the text: white for 'redbag01', yellow for every other value.
   */
  kind: string;
  /** Why the server refused the draw. */
  remark: string;
  /**
   * Only `confirm` is used here, for the face of the button.
   */
  pictures: PacketPictures;
  onConfirmClick: () => void;
}

export function ErrorState({ kind, remark, pictures, onConfirmClick }: Props) {
  return (
    <>
      <Text style={[packetTexts.small, kind === 'redbag01' ? packetTexts.white : styles.yellow]}>
        {remark}
      </Text>
      <PictureButton picture={pictures.confirm} onPress={onConfirmClick} />
    </>
  );
}

const styles = StyleSheet.create({ yellow: { color: '#ffd95e' } });
