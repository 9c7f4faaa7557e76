/*
 * Lays out a short notice in a white box: a picture, a title and, if there is one, a description.
 * The frame and the caller share one remover from openDialog. Both text colours pass through
 * onWhite, since callers may hand in colours of their own and the background is fixed.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text } from 'react-native';
import { onWhite } from '@/theme/ink';
import type { Colour } from '@/theme/themeValues';
import { ModalFrame } from './ModalFrame';
import { openDialog } from './openDialog';

interface Notice {
  picture: ImageSourcePropType;
  title: string;
  /**
   * Missing or empty, its line is left out altogether, margins included.
   */
  description?: string;
  titleColour?: Colour;
  descriptionColour?: Colour;
}

/** Says how something went. A tap beside the box closes it; the result does so at once. */
export function openNotice({
  picture,
  title,
  description,
  titleColour = '#333',
  descriptionColour = '#333',
}: Notice): () => void {
  return openDialog((remove) => (
    <ModalFrame label={title} closeOnMask onClose={remove} innerStyle={styles.box}>
      <Image source={picture} style={styles.picture} />
      <Text style={[styles.title, { color: onWhite(titleColour) }]}>{title}</Text>
      {description ? (
        <Text style={[styles.text, { color: onWhite(descriptionColour) }]}>{description}</Text>
      ) : null}
    </ModalFrame>
  ));
}

/**
 * Only the least height is set, so a longer text can make the box grow.
 */
const styles = StyleSheet.create({
  box: { minHeight: 209, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  picture: { width: 70, height: 70, marginTop: 16 },
  title: { marginTop: 16, paddingHorizontal: 16, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  text: { marginTop: 8, marginBottom: 16, paddingHorizontal: 16, fontSize: 14, textAlign: 'center' },
});
