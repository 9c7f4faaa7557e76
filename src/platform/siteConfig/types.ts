/** What the phone's shell tells the app about its site; all texts, flags included. */
export interface NativeSiteConfig {
  /** Site code and key: together they get the site's lines from a list host. */
  code?: string;
  s?: string;
  sid?: string;
  /** Data-centre kind; "T" has list hosts of its own. */
  idc?: string;
  isIntSite?: string;
  isLocalhost?: string;
  /** "1" shows the logo while starting. */
  isShowLogo?: string;
  lang?: string;
  recommendUserInputCode?: string;
  jpushAppkey?: string;
  /** In debug mode the record may bring the line to use. */
  currentIP?: string;
  currentPort?: string;
  currentHost?: string;
  currentPreUrl?: string;
  currentHttpType?: string;
}
