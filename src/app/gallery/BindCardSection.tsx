import { useState } from 'react';
import { BindBankCardDialog } from '@/features/promotions/bindBonus/BindBankCardDialog';
import { Openers } from './Openers';

/** Binds a card and claims the bonus at once. In the app the security centre binds cards. */
export default function BindCardSection() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Openers views={{ bindBankCard: () => setOpen(true) }} />
      {isOpen ? (
        <BindBankCardDialog
          offers={[{ type: 'bank', name: '', reward: 18 }]}
          setBindJackpotApply={async () => ({ code: '1828' })}
          onClose={() => setOpen(false)}
        />
      ) : null}
    </>
  );
}
