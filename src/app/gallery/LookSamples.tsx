/*
 * Draws shared components once each or in a few variants, with fixed sample data and over the fill
 * they need to be legible. It keeps no state of its own and its handlers do nothing, so selections
 * and switches that are set by props stay as given. The shared prop objects are spread into
 * related components, so one edit changes several samples. Two modules export a `HEADER_FILL`; the
 * one for the games lobby is renamed to `GAMES_FILL` to keep them apart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EmptyView } from '@/common/components/empty/EmptyView';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { InputBox } from '@/common/components/inputs/InputBox';
import { ListRow } from '@/common/components/ListRow';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { ModalHeader } from '@/common/components/modal/ModalHeader';
import { NickNameForm } from '@/common/components/modal/NickNameForm';
import { TransferPromptView } from '@/common/components/modal/TransferPromptView';
import { TextToast } from '@/common/components/overlay/TextToast';
import { InstallBody } from '@/common/components/update/InstallBody';
import { loginButtonLook } from '@/features/account/login/loginButtonLook';
import { RememberRow } from '@/features/account/login/RememberRow';
import { ElectronicTabBar } from '@/features/games/lobby/ElectronicTabBar';
import { GameTypeTitle } from '@/features/games/lobby/GameTypeTitle';
import { HEADER_FILL as GAMES_FILL } from '@/features/games/lobby/lobbyLook';
import { CategoryTabBar, ProviderTabBar } from '@/features/lobby/GameTypeTabBar';
import { HeaderAuthButtons } from '@/features/lobby/header/HeaderAuthButtons';
import { MatchCard } from '@/features/lobby/MatchCard';
import { cardColours } from '@/features/lobby/matchCardLook';
import { NoGames } from '@/features/lobby/NoGames';
import { SignFooter } from '@/features/popups/dailySign/SignFooter';
import { SignGrid } from '@/features/popups/dailySign/SignGrid';
import { DrawerFooter } from '@/features/shell/drawer/DrawerFooter';
import { DrawerLoginPrompt } from '@/features/shell/drawer/DrawerLoginPrompt';
import { DrawerUserPanel } from '@/features/shell/drawer/DrawerUserPanel';
import { DrawerWalletRow } from '@/features/shell/drawer/DrawerWalletRow';
import { TabButton } from '@/features/shell/TabButton';
import { AppTheme } from '@/theme/AppTheme';
import { solidColour } from '@/theme/colour';
import { HEADER_FILL, HEADER_INK } from '@/theme/ink';

/**
 * Fills the handler props. It returns undefined, so a component that uses a handler's result gets
 * none here.
 */
const none = () => undefined;
/**
 * Reaches both the category bar and the provider bar through `tabs`, so an entry added here
 * appears in the data of both.
 */
const groups = [
  { apiTypeName: '热门', name: '翡月厅' },
  { apiTypeName: '真人', name: '奥澜真人' },
];
/**
 * `index` is fixed and `onIndex` does nothing, so a press on the second tab leaves 0 as the index
 * that both bars are given.
 */
const tabs = { groups, index: 0, onIndex: none };
/**
 * `key` is a field of the data here, not React's own prop. The first entry has key 0 and also
 * position 0, so `selectedTab={0}` names it either way; reordering the entries would end that.
 */
const games = [
  { key: 0, title: '全部' },
  { key: 1, title: '热门' },
];
/**
 * Handlers shared by the three footers below, which differ in their flags: not signed and enabled,
 * signed and disabled with `onBack`, and signed and disabled without it.
 */
const sign = { onSign: none, onRules: none };
/**
 * Plain names without pictures, so the card is drawn from text data alone.
 */
const match = { hostTeamName: '青岚竞技', guestTeamName: '海鸥联', matchType: '足球', gameLink: '/' };

/** The shared components, each on what it stands on in the app. */
export function LookSamples() {
  // Some samples come in pairs to show a contrast. The tab button is drawn selected and then not,
  // with the boolean turned into the text `true` or `false` for its key. One wallet row has a
  // `balance` of 350, the other a `status` in its place. The login button is built by hand from a
  // `View` and a `Text`, because `loginButtonLook` holds styles and not a component.
  return (
    <View>
      <NavHeader>
        <Text style={styles.title}>安全中心</Text>
        <HeaderAuthButtons />
      </NavHeader>
      <View style={gradientFill(HEADER_FILL)}>
        <ElectronicTabBar tabs={games} selectedTab={0} onSelect={none} />
      </View>
      <CategoryTabBar {...tabs} />
      <ProviderTabBar {...tabs} hasUnderline />
      <View style={gradientFill(cardColours)}>
        <MatchCard match={match} />
      </View>
      <NoGames />
      <EmptyView img={0} text="暂无数据" />
      <View style={styles.card}>
        <ListRow title="VIP" />
      </View>
      <InputBox label="真实姓名" placeholder="请输入真实姓名" />
      <SubmitButton text="提交" onPress={none} />
      <TextToast type="info" content="保存成功" duration={1} offset={0} />
      <View style={styles.tabs}>
        {[true, false].map((isSelected) => (
          <TabButton
            key={String(isSelected)}
            name="home"
            isSelected={isSelected}
            showSquare={false}
            onPress={none}
          >
            {null}
          </TabButton>
        ))}
      </View>
      <View style={gradientFill(GAMES_FILL)}>
        <GameTypeTitle name="齿轮猫" open onOpen={none} />
      </View>
      <View style={gradientFill(AppTheme.COLOR_1)}>
        <RememberRow isOn onToggle={none} onForgotten={none} />
        <View style={loginButtonLook.fill}>
          <Text style={loginButtonLook.text}>登录</Text>
        </View>
        <DrawerUserPanel username="demo88" vipGrad="VIP 1" walletBalance={12.5} showVip />
        <DrawerLoginPrompt />
        <DrawerWalletRow wallet={{ apiId: 1, apiName: '奥澜真人', balance: 350 }} />
        <DrawerWalletRow wallet={{ apiId: 2, apiName: '翡月厅', status: '维护中' }} />
        <DrawerFooter isLogin />
      </View>
      <ModalHeader title="公告" />
      <View style={styles.dialog}>
        <DialogButton text="取消" onPress={none} isRefusal />
        <DialogButton text="确定" onPress={none} />
        <NickNameForm onModalClose={none} />
        <TransferPromptView resolve={none} close={none} isLive={false} />
        <InstallBody content="1. …" buttonType="two" onDownload={none} onSkip={none} />
        <SignGrid onTotalSign={none} />
        <SignFooter {...sign} isSigned={false} isDisabled={false} />
        <SignFooter {...sign} isSigned isDisabled onBack={none} />
        <SignFooter {...sign} isSigned isDisabled />
      </View>
    </View>
  );
}

/**
 * Backdrops for samples that don't stand on a gradient. `dialog` is a fixed white, so it doesn't
 * follow the theme as `card` and `tabs` do. `title` takes the header ink because it is laid on a
 * header.
 */
const styles = StyleSheet.create({
  title: { color: HEADER_INK },
  card: { backgroundColor: AppTheme.SECTION_COLOR },
  tabs: { backgroundColor: solidColour(AppTheme.TABBAR_BG_COLOR) },
  dialog: { backgroundColor: '#ffffff' },
});
