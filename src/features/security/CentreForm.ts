/** What the centre hands each form that it opens. */
export interface CentreForm {
  /** "" closes the form, the key of another one opens that instead. */
  setModalVisible: (key: ModalKey | '') => void;
}

export type ModalKey =
  | 'updateloginpwd'
  | 'updatesecuritypwd'
  | 'createsecuritypwd'
  | 'bindphonenum'
  | 'updatephonenum'
  | 'bankcard'
  | 'setrealname'
  | 'BindSocialLogin';
