// The page of the site's game. It shows what the site has drawn; it decides nothing itself.
const { ticket, stakes, symbols, sign, purse, texts } = window.game;

const find = (selector) => document.querySelector(selector);
const canvas = find('canvas');
const result = find('output');
/**
 * Holds the stake buttons as well as the spin button, so a running spin can lock them all.
 */
const buttons = [...document.querySelectorAll('button')];
/**
 * Read once at load; a later change of the system setting takes effect after a reload.
 */
const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;

/**
 * Puts a comma wherever groups of three digits lead up to the decimal point: 1234567.50 becomes
 * 1,234,567.50. Text without a point gets no commas.
 */
const amount = (text) => `${sign}${text.replace(/\B(?=(\d{3})+\.)/g, ',')}`;
const anySymbol = () => symbols[Math.floor(Math.random() * symbols.length)];
const pause = (time) => new Promise((done) => setTimeout(done, time));

function pictureOf(symbol) {
  const image = new Image();
  image.src = `/fserver/files/play/${symbol}.webp`;
  image.alt = '';
  return image;
}

/**
 * Each reel starts with three random symbols, which are decoration and not a result. The inner
 * strips are returned because they are what moves.
 */
const strips = Array.from({ length: 3 }, () => {
  const reel = document.createElement('div');
  const strip = document.createElement('div');
  reel.className = 'reel';
  strip.className = 'strip';
  strip.append(...Array.from({ length: 3 }, () => pictureOf(anySymbol())));
  reel.append(strip);
  find('.reels').append(reel);
  return strip;
});

/** Runs down to the drawn symbols, which are put on top of a stretch of others. */
async function roll(strip, drawn, index) {
  // Later reels run longer: 12, 20 and 28 extra symbols in 900, 1320 and 1740 ms, so they stop
  // from left to right.
  const run = 12 + index * 8;
  strip.prepend(...drawn.map(pictureOf), ...Array.from({ length: run }, () => pictureOf(anySymbol())));
  const all = strip.children.length;
  // Moving down by all but three rows brings the top three to where the bottom three were. On the
  // first reel that is 3 + 12 + 3 = 18 symbols and a shift of 15/18 of the strip's height.
  const motion = strip.animate(
    [{ transform: 'none' }, { transform: `translateY(${((all - 3) / all) * 100}%)` }],
    { duration: isCalm ? 1 : 900 + index * 420, easing: 'cubic-bezier(.3, .1, .2, 1.04)', fill: 'forwards' },
  );
  await motion.finished;
  // Trimming leaves just the drawn symbols, which then need no shift, so the held animation is
  // cancelled. Both happen without a wait between them, so no half-done state is painted.
  while (strip.children.length > 3) strip.lastChild.remove();
  motion.cancel();
}

/** How far the reels lie inside the machine. */
const FRAME = 18;

/**
 * Number of the current celebration. A drawing loop stops once this no longer equals the number it
 * started with.
 */
let party = 0;

/** Lines through the winning symbols, and coins when there is reason to. */
function celebrate(wins, isLarge) {
  const current = ++party;
  const { width, height } = canvas.getBoundingClientRect();
  const scale = devicePixelRatio;
  canvas.width = width * scale;
  canvas.height = height * scale;
  const pen = canvas.getContext('2d');
  // Turns a reel and row into the centre of that cell. On a canvas 336 wide, the 300 inside the
  // frame give 68, 168 and 268 for reels 0, 1 and 2.
  const place = (...cell) =>
    cell.map((at, axis) => FRAME + (([width, height][axis] - 2 * FRAME) * (at + 0.5)) / 3);
  const coins = Array.from({ length: isCalm ? 0 : isLarge ? 70 : 24 }, () => ({
    x: width / 2,
    y: height / 2,
    across: (Math.random() - 0.5) * 9,
    down: -4 - Math.random() * 8,
    size: 4 + Math.random() * 5,
    spin: Math.random() * 6,
  }));
  const started = performance.now();
  requestAnimationFrame(function draw(now) {
    if (current !== party) return;
    const age = (now - started) / 1000;
    pen.setTransform(scale, 0, 0, scale, 0, 0);
    pen.clearRect(0, 0, width, height);
    pen.lineWidth = 6;
    pen.lineJoin = 'round';
    pen.strokeStyle = `rgba(255, 180, 40, ${0.55 + 0.35 * Math.sin(age * 7)})`;
    for (const { line } of wins) {
      pen.beginPath();
      for (const [reel, row] of line.entries()) pen.lineTo(...place(reel, row));
      pen.stroke();
    }
    for (const coin of coins) {
      coin.x += coin.across;
      coin.y += coin.down;
      // Adds to the fall on each frame, so coins thrown upwards slow down and drop.
      coin.down += 0.32;
      pen.fillStyle = '#ffd24d';
      pen.beginPath();
      // The changing width makes a coin seem to turn; Math.abs is needed because ellipse throws on
      // a negative radius. The end angle of 7 is past a full turn, so the shape is closed.
      pen.ellipse(coin.x, coin.y, coin.size * Math.abs(Math.cos(coin.spin + age * 8)), coin.size, 0, 0, 7);
      pen.fill();
    }
    requestAnimationFrame(draw);
  });
}

function clean() {
  // Ends a running celebration before wiping the canvas; otherwise its next frame would draw the
  // lines again.
  party += 1;
  canvas.getContext('2d').clearRect(0, 0, canvas.width, canvas.height);
  result.className = '';
}

function say(text) {
  result.textContent = text;
  result.className = 'shown';
}

/**
 * Index into stakes, starting at the second one.
 */
let level = 1;

/**
 * The click handlers do not check the range, so disabling the buttons at both ends is what keeps
 * level inside the list.
 */
function showStake() {
  find('#stake').textContent = amount((stakes[level] / 100).toFixed(2));
  find('#less').disabled = level === 0;
  find('#more').disabled = level === stakes.length - 1;
}

async function play() {
  // Locked for the whole spin, because the stake is read again after the answer to judge the size
  // of the win.
  for (const button of buttons) button.disabled = true;
  clean();
  try {
    const body = new URLSearchParams({ ticket, stake: stakes[level], locale: document.documentElement.lang });
    const answer = await (await fetch('/play/spin.html', { method: 'POST', body })).json();
    if (answer.code !== '0') {
      say(answer.message);
      return;
    }
    const { reels, wins, won, purse: left } = answer.data;
    // Waits for the slowest reel, so the balance and the win do not give the result away early.
    await Promise.all(strips.map((strip, index) => roll(strip, reels[index], index)));
    find('#purse').textContent = amount(left);
    find('#won').textContent = wins.length ? amount(won) : '—';
    for (const { line } of wins) {
      for (const [reel, row] of line.entries()) strips[reel].children[row].classList.add('won');
    }
    // A win of five times the stake or more counts as large: for a stake of 200 cents, from 10.00.
    if (wins.length) celebrate(wins, Number(won) >= (stakes[level] / 100) * 5);
    say(wins.length ? `${texts.won} ${amount(won)}` : texts.lost);
    await pause(isCalm ? 0 : 250);
  } catch {
    say(texts.broken);
  } finally {
    // Runs after a refusal or an error too. Enabling everything also frees a stake button that is
    // at its limit, so showStake must follow.
    for (const button of buttons) button.disabled = false;
    showStake();
  }
}

find('#purse').textContent = amount(purse);
find('#spin').onclick = play;
find('#less').onclick = () => {
  level -= 1;
  showStake();
};
find('#more').onclick = () => {
  level += 1;
  showStake();
};
showStake();
