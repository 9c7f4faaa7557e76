let underWay = 0;

/** The member is confirming an order, or it is on its way to the site. Gives the function that ends that. */
export function beginOrder(): () => void {
  underWay += 1;
  return () => {
    underWay -= 1;
  };
}

/** Nothing moves the member's money by itself meanwhile: the order would meet another balance than they have read. */
export const isOrderUnderWay = (): boolean => underWay > 0;
