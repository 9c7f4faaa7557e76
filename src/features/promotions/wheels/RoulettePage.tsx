/*
 * Loads the wheels together with the member's points, then lets the member draw on the wheel that
 * is shown. The points are asked for only once the wheels' detail has come with code '0' and data.
 * From then on the state of the game lives in a reducer: `draw` sends the request and tells the
 * reducer what came of it, the turntable reports the end of its turn, and closing the dialog
 * reports that the news was read.
 */
import { useCallback, useReducer, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { TurntableDetail } from '@/api/activity';
import type { Amount } from '@/api/types';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { LongPage } from '@/common/components/longPage/LongPage';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { claim } from '@/common/tools/claim';
import { formatMoney } from '@/common/tools/formatMoney';
import type { ScreenProps } from '@/containers/createContainer';
import { CacheTool } from '@/core/cache/CacheTool';
import { figureIn } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { paramsOf } from '@/core/navigation/convertHistory';
import { session } from '@/core/session';
import { PromotionContainer } from '../promotionContainers';
import { type ClaimResult, ResultDialog } from '../ResultDialog';
import { buildWheels, introductionOf } from './buildWheels';
import { DrawPointsBar } from './DrawPointsBar';
import { EventIntroduction } from './EventIntroduction';
import { Turntable } from './Turntable';
import { WheelButtons } from './WheelButtons';
import { WinnersTicker } from './WinnersTicker';
import { canDraw, hasPoints, openGame, playWheel, shownWheel } from './wheelGame';
import { FILL, INK } from './wheelInk';

type Store = ScreenProps<typeof PromotionContainer>['store'];

/**
 * The answer is a paged list of records, but only the points are read from it, so one short page
 * is enough.
 */
const FIRST_PAGE = { 'paging.pageNumber': 1, 'paging.pageSize': 5 };

/**
 * Gives undefined when no answer came, but 0 points when an answer came without a readable figure.
 */
async function readPoints({ getPersonTurntableRecords }: Pick<Store, 'getPersonTurntableRecords'>) {
  const answer = await getPersonTurntableRecords(FIRST_PAGE);
  if (!answer) return undefined;
  // This call's codes come as numbers, too.
  return { code: String(answer.code), points: figureIn(answer.data?.personalRecords?.integral) ?? 0 };
}

/** Three wheels of fortune, which members turn for the points that they have collected. */
function RouletteView({ store }: ScreenProps<typeof PromotionContainer>) {
  const { history, getTurntableDetail, getPersonTurntableRecords } = store;
  const { angle = 249 } = paramsOf(history, 'Roulette');
  const lang = useLanguage();
  const ask = useCallback(async () => {
    const detail = await getTurntableDetail({ language: lang });
    // A failed answer keeps its other fields but loses its data, so that the page shows the phase
    // of the answer in place of the wheels. No answer at all is passed on as it is.
    if (detail?.code !== '0' || !detail.data) return detail && { ...detail, data: undefined };
    const own = await readPoints({ getPersonTurntableRecords });
    if (!own) return undefined;
    // The code is that of the points call, since the detail's is known to be '0' here.
    return { ...own, data: { detail: detail.data, points: own.points } };
  }, [getTurntableDetail, getPersonTurntableRecords, lang]);
  const answer = useAnswer(ask);
  return (
    <View style={[styles.screen, gradientFill(FILL, angle)]}>
      <NavHeader transparent>
        <Text style={styles.title} numberOfLines={1} role="heading">
          {t('view.local.promotion.roulette.roulette')}
        </Text>
      </NavHeader>
      {answer.data ? (
        <WheelsView store={store} lang={lang} {...answer.data} />
      ) : (
        <AnswerPhase answer={answer} />
      )}
    </View>
  );
}

export default PromotionContainer(RouletteView);

/** Without a sum the site has still said that there is a prize. */
const prizeOf = (money?: Amount): ClaimResult =>
  money === undefined
    ? { isGranted: true, content: t('view.local.redPacket.congratulations') }
    : {
        isGranted: true,
        content: t('view.local.promotion.roulette.congratulationsMsg'),
        money: formatMoney(money),
      };

interface WheelsProps {
  store: Store;
  lang: string;
  detail: TurntableDetail;
  points: number;
}

function WheelsView({ store, lang, detail, points }: WheelsProps) {
  // The initialiser runs once, on the first render. Later props don't rebuild the game, so fresh
  // points reach it only through a 'points' event.
  const [game, tell] = useReducer(playWheel, undefined, () => openGame(buildWheels(detail), points));
  const { shown, wheels, phase, target, news } = game;
  const wheel = shownWheel(game);

  // Leaves the points as they stand when the call fails or brings another code than '0'.
  async function refreshPoints() {
    const own = await readPoints(store);
    if (own?.code === '0') tell({ type: 'points', points: own.points });
  }

  // A second tap may come before the first one is drawn.
  const isDrawing = useRef(false);
  // Takes one draw from the tap to its outcome. The lock is a ref because it changes at once,
  // while `game` in this closure stays as it was at the last render.
  async function draw() {
    if (isDrawing.current || !canDraw(game)) return;
    isDrawing.current = true;
    // Told before the request goes out, so that the button is closed and the wheel can't be
    // changed while the answer is awaited.
    tell({ type: 'drawn' });
    let isRefused = false;
    // Marked before the request and checked after it, so that the points are not asked for when
    // the member has changed meanwhile.
    const sameMember = session.mark();
    const call = async () => {
      // The news of the prize, which may come before the answer, has to wait for the wheel.
      await CacheTool.set('rouletteLottery', true);
      // The wheel that was shown at the tap. The game keeps it until the draw has ended, so the
      // prize and the plate that turns belong together.
      return store.setRouletteDraw({ 'result.rotaryType': shown });
    };
    const won = await claim('wheel', call, {
      veil: false,
      tellRefusal: ({ code, message }) => {
        isRefused = true;
        tell({
          type: 'refused',
          code: String(code),
          message: message || t('view.local.common.operatedFail'),
        });
      },
    });
    // A null sum becomes undefined, which `prizeOf` tells without an amount. `chance` is drawn
    // here because a reducer has to be pure: React may run it twice for one event. It picks among
    // the slots that hold the same prize.
    if (won) tell({ type: 'won', money: won.data?.money ?? undefined, chance: Math.random() });
    else tell({ type: 'lost' });
    isDrawing.current = false;
    // A draw whose answer got lost may still have cost points, so they are asked for after any
    // outcome but a refusal.
    if (!isRefused && sameMember()) void refreshPoints();
  }

  // `buildWheels` leaves out a wheel without a fitting plate or a cost, so there may be none to
  // show. This return has to stay below the hooks, which must run on each render.
  if (!wheel) return <ListEmpty text={t('view.local.promotion.promotions.noPreferential')} />;
  return (
    <>
      <LongPage contentContainerStyle={styles.page}>
        <DrawPointsBar points={game.points} isEnough={hasPoints(game)} />
        <WheelButtons
          wheels={wheels}
          shown={shown}
          onChoose={(type) => tell({ type: 'chosen', wheel: type })}
        />
        <View style={styles.wheel}>
          <Turntable
            type={shown}
            wheel={wheel}
            canDraw={canDraw(game)}
            isTurning={phase === 'turning'}
            target={target}
            onDraw={() => void draw()}
            onTurned={() => tell({ type: 'turned' })}
          />
        </View>
        <WinnersTicker getBonusRecords={store.getBonusRecords} />
        <EventIntroduction html={introductionOf(detail, lang)} />
      </LongPage>
      {news ? (
        <ResultDialog
          result={news.kind === 'won' ? prizeOf(news.money) : { isGranted: false, content: news.text }}
          onClose={() => tell({ type: 'read' })}
        />
      ) : null}
    </>
  );
}

/**
 * The wheel's side margins of -15 take back the page's padding of 15, which gives it the full
 * width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { fontSize: 18, textAlign: 'center', color: INK },
  page: { padding: 15 },
  wheel: { marginTop: 30, marginBottom: 24, marginHorizontal: -15 },
});
