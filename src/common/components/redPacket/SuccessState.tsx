import { Text } from 'react-native';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { PictureButton } from './PictureButton';
import { packetTexts } from './packetLook';
import type { PacketPictures } from './RedPacketWorker';

interface Props {
  /** The kind of packet; the first one writes the sum into its text, the others show it by itself. */
  kind: string;
  award: number;
  pictures: PacketPictures;
  onConfirmClick: () => void;
}

const { small, large, white, primary } = packetTexts;

/** What an opened packet held. */
export function SuccessState({ kind, award, pictures, onConfirmClick }: Props) {
  const [first, second] = t('view.local.redPacket.toObtain')(kind, award);
  const won = award > 0;
  const inText = kind === 'redbag01';
  return (
    <>
      <Text style={inText ? [small, white] : won ? [small, primary] : [large, white]}>{first}</Text>
      {!inText && won ? <Text style={[large, white]}>{formatMoney(award)}</Text> : null}
      {second ? <Text style={[small, inText && won ? white : primary]}>{second}</Text> : null}
      <PictureButton picture={!inText && won ? pictures.confirm : pictures.again} onPress={onConfirmClick} />
    </>
  );
}
