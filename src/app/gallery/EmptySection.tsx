/*
 * Shows the views for empty content inside boxes of fixed size, then every picture that the hook
 * returns with its key beneath it. The pictures are listed from the hook's result, so one added
 * there turns up here without a change.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { EmptyView } from '@/common/components/empty/EmptyView';
import { NoDataHint } from '@/common/components/empty/NoDataHint';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { AppTheme } from '@/theme/AppTheme';

/** What pages, lists and panels show that have nothing in them. */
export default function EmptySection() {
  // `isCommonSport` is not a picture, so it is taken out before the rest is used as image sources.
  const { isCommonSport: _kind, ...pictures } = useEmptyImages();
  return (
    <>
      <View style={styles.page}>
        <EmptyView img={pictures.disconnect} text="暂未设置客服链接，请稍后再试" />
      </View>
      <View style={styles.panel}>
        <NoDataHint />
      </View>
      <ShadowBoxView style={styles.box}>
        <Text style={styles.text}>ShadowBoxView</Text>
      </ShadowBoxView>
      <View style={styles.pictures}>
        {Object.entries(pictures).map(([name, picture]) => (
          <View key={name} style={styles.item}>
            <Image source={picture} style={styles.picture} resizeMode="contain" />
            <Text style={styles.text}>{name}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The gallery's scrolling content offers no set height to fill, so the page and the panel are each
 * given 260.
 */
const styles = StyleSheet.create({
  page: { height: 260 },
  panel: { height: 260, borderRadius: 10, backgroundColor: AppTheme.SECTION_COLOR },
  box: {
    margin: 12,
    padding: 20,
    borderRadius: 18,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.3,
    shadowRadius: 18,
  },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  item: { width: 90, alignItems: 'center' },
  picture: { width: 90, height: 62 },
  text: { fontSize: 11, color: AppTheme.MAIN_TXT_COLOR },
});
