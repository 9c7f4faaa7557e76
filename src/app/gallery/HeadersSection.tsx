/*
 * Stacks `NavHeader` in seven forms, each with other props and a title as its child, so that they
 * can be compared side by side. The one piece of state is a press count, which the third header's
 * back handler raises and its title shows.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { NavHeader } from '@/common/components/header/NavHeader';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from '@/theme/ink';

/**
 * Held to one line, so the long title of the last header is cut instead of wrapping. The
 * transparent header doesn't use it: it needs `onPage` after `title`, so that the later text
 * colour wins.
 */
const Title = ({ children }: { children: ReactNode }) => (
  <Text style={styles.title} numberOfLines={1}>
    {children}
  </Text>
);

/** The page header with one button, with two, and in the other forms that pages give it. */
export default function HeadersSection() {
  // Raised through the updater form, so two presses before a render take 0 to 2, not to 1.
  const [presses, setPresses] = useState(0);
  return (
    <View style={styles.list}>
      <NavHeader>
        <Title>安全中心</Title>
      </NavHeader>
      <NavHeader backButton={false} closeButton>
        <Title>登录</Title>
      </NavHeader>
      <NavHeader closeButton onGoBackFn={() => setPresses((last) => last + 1)}>
        <Title>{`充值中心 ${presses}`}</Title>
      </NavHeader>
      <NavHeader backButton={false}>
        <Title>客服</Title>
      </NavHeader>
      <NavHeader
        backButton={
          <Image source={require('@/images/app_logo.webp')} style={styles.logo} resizeMode="contain" />
        }
      >
        <Title>优惠活动</Title>
      </NavHeader>
      <NavHeader transparent darkIcon={!AppTheme.DARKCOLOR}>
        <Text style={[styles.title, styles.onPage]}>注册</Text>
      </NavHeader>
      <NavHeader backgroundColor={['#7b4397', '#dc2430']} angle={90}>
        <Title>A title that is much too long for the narrow place it has between two buttons</Title>
      </NavHeader>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, marginHorizontal: -12 },
  title: { paddingHorizontal: 40, fontSize: 18, textAlign: 'center', color: HEADER_INK },
  onPage: { color: AppTheme.MAIN_TXT_COLOR },
  logo: { width: 60, height: 28 },
});
