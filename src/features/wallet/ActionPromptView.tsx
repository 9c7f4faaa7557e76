/*
 * Builds a centred page out of optional parts: picture, headings, texts and a button. PromptPage
 * does the layout and takes any node as its button; ActionPromptView fills it with a picture, one
 * text and a button of its own that calls onClick.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK, onPage } from '@/theme/ink';

interface PromptPageProps {
  image?: ImageSourcePropType;
  title?: string;
  subTitle?: string;
  content?: string;
  endTitle?: string;
  button?: ReactNode;
}

/** Fills a page with a picture and what there is to say. */
export function PromptPage({ image, title, subTitle, content, endTitle, button }: PromptPageProps) {
  // An empty string counts as missing, so such a part leaves no gap from its margin.
  return (
    <View style={styles.page}>
      {image ? <Image source={image} style={styles.picture} resizeMode="contain" /> : null}
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {subTitle ? <Text style={styles.text}>{subTitle}</Text> : null}
      {content ? <Text style={styles.text}>{content}</Text> : null}
      {endTitle ? <Text style={[styles.title, styles.end]}>{endTitle}</Text> : null}
      {button}
    </View>
  );
}

/**
 * Here title labels the button. It isn't the title of PromptPage, which stays unset, so this page
 * has no heading.
 */
interface Props {
  img: ImageSourcePropType;
  content: string;
  /** The button's text. */
  title: string;
  onClick: () => void;
}

/** Stands in for a money page that the member can't use yet, and leads to the remedy. */
export function ActionPromptView({ img, content, title, onClick }: Props) {
  return (
    <PromptPage
      image={img}
      content={content}
      button={
        <AppPressable style={styles.button} onPress={onClick}>
          <Text style={styles.buttonText}>{title}</Text>
        </AppPressable>
      }
    />
  );
}

/**
 * The colours are read from AppTheme once, when the module loads. On a page 360 wide the button
 * stretches to 330, between the paddings of 15, while the texts keep to 280. For endTitle, end
 * comes after title in the style list, so its margin of 29 replaces the 24.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 15,
    backgroundColor: AppTheme.MAIN_BG_COLOR,
  },
  picture: { width: 190, height: 130 },
  title: { marginTop: 24, fontSize: 15, textAlign: 'center', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  end: { marginTop: 29 },
  text: {
    width: 280,
    marginTop: 10,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: onPage(AppTheme.ASSIST_FONT_COLOR),
  },
  button: {
    alignSelf: 'stretch',
    minHeight: 41,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 25,
    borderRadius: 5,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  buttonText: { fontSize: 15, color: BUTTON_INK },
});
