// Renders every picture of the app from the drawings beside this file.
//   node scripts/art/draw.mjs            all
//   node scripts/art/draw.mjs tabBar     those with "tabBar" in their path
import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { animations } from './animations.mjs';
import { backgrounds } from './backgrounds.mjs';
import { categoryIcons } from './categories.mjs';
import { dailySignIn } from './dailySignIn.mjs';
import { emptyStates } from './emptyStates.mjs';
import { guests } from './guests.mjs';
import { icons } from './icons.mjs';
import { buildAssets, identity } from './identity.mjs';
import { lobby } from './lobby.mjs';
import { popUps } from './popUps.mjs';
import { promotions } from './promotions.mjs';
import { referral } from './referral.mjs';
import { security } from './security.mjs';
import { signIn } from './signIn.mjs';
import { socialLogos } from './socialLogos.mjs';
import { sportsInfo } from './sportsInfo.mjs';
import { turntable } from './turntable.mjs';
import { verifyCode } from './verifyCode.mjs';
import { vip } from './vip.mjs';

const wanted = process.argv[2] ?? '';

/**
 * The file's extension picks the encoder. For .png the result is a palette image and lossless and
 * quality play no part; any other name gives WebP, where lossless raises quality to 100 while
 * alphaQuality keeps the given figure.
 */
async function still(file, { svg, lossless, grey, opaque, quality = 82 }) {
  let drawn = sharp(Buffer.from(svg));
  if (grey) drawn = drawn.greyscale();
  // Flattening drops the alpha channel by merging onto sharp's default background, which is black,
  // so a drawing that leaves canvas uncovered shows black there.
  if (opaque) drawn = drawn.flatten();
  return file.endsWith('.png')
    ? drawn.png({ palette: true, effort: 10 }).toBuffer()
    : drawn
        .webp({ lossless, quality: lossless ? 100 : quality, alphaQuality: quality, effort: 6 })
        .toBuffer();
}

/**
 * Each frame is rasterised on its own and the buffers are then joined as pages of one animation;
 * Promise.all returns them in frame order whichever finishes first. The encoder gets one whole
 * number of milliseconds per frame, so a delay of 33.4 across three frames becomes [33, 33, 33].
 */
async function moving({ frames, delay, loop, quality }) {
  const pages = await Promise.all(frames.map((svg) => sharp(Buffer.from(svg)).png().toBuffer()));
  return sharp(pages, { join: { animated: true } })
    .webp({ quality, alphaQuality: quality, effort: 6, delay: frames.map(() => Math.round(delay)), loop })
    .toBuffer();
}

async function write(folder, pictures) {
  let bytes = 0;
  for (const [name, picture] of Object.entries(pictures)) {
    const file = join(folder, name);
    // The test runs on the joined path, folder included, and is case-sensitive. A picture that
    // fails it is skipped before rendering, so a narrow run costs only what it writes.
    if (!file.includes(wanted)) continue;
    const data = await (picture.frames ? moving(picture) : still(file, picture));
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, data);
    bytes += data.length;
  }
  console.log(`${folder}: ${Math.round(bytes / 1024)} KB written`);
}

// When two sets share a file name the later spread wins, so the order of this list decides which
// drawing is kept.
await write('src/images', {
  ...icons,
  ...categoryIcons,
  ...dailySignIn,
  ...guests,
  ...lobby,
  ...emptyStates,
  ...popUps,
  ...promotions,
  ...referral,
  ...security,
  ...signIn,
  ...socialLogos,
  ...sportsInfo,
  ...turntable,
  ...verifyCode,
  ...vip,
  ...backgrounds,
  ...identity,
  ...animations,
});
await write('assets', buildAssets);
