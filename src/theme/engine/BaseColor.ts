import type { ThemeRecord } from '../Theme';
import { commonColors, commonDarkColors, commonLightColors } from './commonColors';
import { mapCommonLegacyTheme } from './mapCommonLegacyTheme';

type Addition = ThemeRecord | ((current: ThemeRecord) => ThemeRecord | undefined);

const isRecord = (value: unknown): value is ThemeRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Builds a theme in steps; a later step replaces what an earlier one set. */
export class BaseColor {
  private readonly _colors: ThemeRecord = {};

  /** Starts from the common palette (made light or dark when asked), from another theme or from a record. */
  static theme(base?: string | BaseColor | ThemeRecord): BaseColor {
    const built = new BaseColor();
    if (typeof base === 'string') {
      built.extends(commonColors);
      if (base === 'light') built.extends(commonLightColors);
      if (base === 'dark') built.extends(commonDarkColors);
      return built;
    }
    return built.extends(base instanceof BaseColor ? base.getColors() : (base ?? {}));
  }

  extends(addition: Addition): this {
    const added = typeof addition === 'function' ? addition(this._colors) : addition;
    if (isRecord(added)) Object.assign(this._colors, added);
    return this;
  }

  checkV5Color(): boolean {
    return this._colors.TEMPLATE === 'v5';
  }

  /** The record itself, not a copy. */
  getColors(): ThemeRecord {
    return this._colors;
  }

  /** Adds the keys that screens read, derived from the palette. */
  get(): ThemeRecord {
    return this.extends(mapCommonLegacyTheme).getColors();
  }
}
