/*
 * Shows the account a hand-paid deposit goes to: a heading, then a card with the method's picture
 * and names, then one row per detail of the account. It keeps no state and reads all it needs from
 * the deposit state. The rows come from `dealAccountInfo`, and the channel's code decides how the
 * names are laid out and whether they can be copied. If the site sets `hide`, the first row
 * becomes a code with a button to customer service under it.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { RemoteImage } from '@/common/components/RemoteImage';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { openCustomerService } from '@/common/tools/openCustomerService';
import { t } from '@/core/i18n/i18n';
import type { DepositState } from '@/store/slices/depositReducer';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { CopyButton, OrderRow, RowButton } from '../order/OrderRow';
import { dealAccountInfo, isAtBank } from '../payment/depositDetailTools';
import { isDigitalCurrency } from '../recharge/depositTerms';

/** Whom the member pays, and where. */
export function AccountSection({ deposit }: { deposit: DepositState }) {
  const { depositChannelItem: channel, depositMethodItem: method, depositMethodData } = deposit;
  // `imgUrl` is the picture beside the names. The two names are optional, hence the fallback
  // below.
  const { imgUrl, customBankName, aliasName } = method;
  const { hide } = depositMethodData;
  // `||` rather than `??`, so that an empty alias gives way to the bank's name as well. A method
  // with neither still has a text for the copy button.
  const name = aliasName || customBankName || '';
  // `useAccountChange` compares accounts by the values of this same call with the same arguments.
  // If the rows here are built in another way, a change the member could see may go unnoticed
  // there.
  const rows = dealAccountInfo(channel.code, method, hide, channel.channelAccountType);
  return (
    <View style={styles.section}>
      <Text style={styles.heading}>{t('view.local.deposit.deposit.depositDetail.accountMessage')}</Text>
      <ShadowBoxView style={formStyles.card}>
        <View style={styles.method}>
          <RemoteImage uri={imgUrl} style={styles.picture} resizeMode="contain" placeholder={false} />
          <View style={styles.names}>
            {isAtBank(channel.code) ? (
              <Text style={styles.name}>{name}</Text>
            ) : (
              <>
                <Text style={styles.name}>{customBankName}</Text>
                <Text style={styles.alias}>{name}</Text>
              </>
            )}
          </View>
          {isAtBank(channel.code) || isDigitalCurrency(deposit) ? null : <CopyButton text={name} />}
        </View>
        {rows.map(({ type, label, value, isHideCope }, index) => {
          // With `hide` set, the first row can't be copied and draws no line of its own: the
          // service button below it belongs to it and draws the line instead. The last row has
          // none either, as the card ends there.
          const isCode = hide && index === 0;
          return (
            <Fragment key={`${type}${label}`}>
              <OrderRow
                title={label}
                value={value}
                lines={5}
                canCopy={!isHideCope && !isCode}
                hideLine={isCode || index === rows.length - 1}
              />
              {isCode ? (
                <View style={styles.service}>
                  <RowButton
                    text={t('view.local.deposit.deposit.depositDetail.contactServceAccount')}
                    onPress={() => void openCustomerService()}
                  />
                </View>
              ) : null}
            </Fragment>
          );
        })}
      </ShadowBoxView>
    </View>
  );
}

/**
 * Built once when the module loads, so the theme's colours are read at that moment and not on each
 * render.
 */
const styles = StyleSheet.create({
  section: { gap: 10 },
  heading: { fontSize: 15, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: AppTheme.LINE_COLOR,
  },
  picture: { width: 44, height: 44 },
  names: { flex: 1, gap: 3 },
  // Below the code: in some languages these words fill the card.
  service: {
    alignItems: 'flex-end',
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: AppTheme.LINE_COLOR,
  },
  name: { fontSize: 16, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  alias: { fontSize: 13, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});
