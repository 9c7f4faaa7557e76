/** Puts a list into random order, in place. */
export function shuffle<Item>(list: Item[]): Item[] {
  for (let last = list.length - 1; last > 0; last -= 1) {
    const drawn = Math.floor(Math.random() * (last + 1));
    [list[last], list[drawn]] = [list[drawn] as Item, list[last] as Item];
  }
  return list;
}
