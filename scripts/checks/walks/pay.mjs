/** Pays on the page of the payment service, and lets it return to the app. */
export async function pay(phone) {
  const address = phone.webAddress();
  let answer = await phone.network.load(address);
  // Who has paid already is led on at once.
  if (answer.ok) {
    const [, bill] = /name="bill" value="([^"]+)"/.exec(await answer.text());
    const body = new URLSearchParams({ method: 'qris', bill });
    answer = await phone.network.load(address, { method: 'POST', body });
  }
  await phone.navigateWebPage(new URL(answer.headers.get('location'), address).href);
}
