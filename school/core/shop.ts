import type { Context } from 'hono'
import { html } from 'hono/html'
import { day } from './clock'
import { page } from './page'
import { getReader, type Words } from './words'

/** What a parent buys on a phone, after scanning a code in the app. Nothing is paid here. */
export type Offer = {
  title: Words
  /** What it is good for, a line for each. */
  points?: Words[]
  /** Its path. */
  picture: string
}

const draw = (c: Context, { title, picture }: Offer, content: (say: (words: Words) => string) => unknown) => {
  const { language, say } = getReader(c)
  const name = say(title)
  return c.html(
    page(
      { title: name, language, className: 'shop' },
      html`<main><img src="${picture}" alt=""><h1>${name}</h1>${content(say)}</main>`,
    ),
  )
}

/** The fields tell the school again for whom it is. The learner's name shows only where a login says who asks. */
export const showOffer = (c: Context, offer: Offer, fields: Record<string, string | number>, learner?: Words) =>
  draw(
    c,
    offer,
    (say) => html`
      <ul>${offer.points?.map((point) => html`<li>${say(point)}</li>`)}</ul>
      <form method="post">
        ${Object.entries(fields).map(([name, value]) => html`<input type="hidden" name="${name}" value="${value}">`)}
        <button>${say({ cn: `为${learner?.cn ?? '孩子'}购买`, en: `Buy for ${learner?.en ?? 'your child'}` })}</button>
      </form>
      <small>${say({ cn: '这是体验学校，不会真的扣款。', en: 'This is a school to try things out in: nothing is charged.' })}</small>`,
  )

/** The end of a membership that is bought now. Who sends the page a second time, with the end that it began with, buys nothing more. */
export const prolong = (until: number, known: unknown, now: number) =>
  String(until) === known ? Math.max(until, now) + 30 * day : until

export const showThanks = (c: Context, offer: Offer, learner?: Words) =>
  draw(
    c,
    offer,
    (say) => html`<p class="thanks">${say({ cn: '购买成功，谢谢！', en: 'Thank you!' })}</p>
      <p>${say({ cn: `${learner?.cn ?? '孩子'}可以回到应用里继续学习了。`, en: `${learner?.en ?? 'Your child'} can go on in the app.` })}</p>`,
  )

/** Nobody shall pay for what is there already. */
export const showOwned = (c: Context, offer: Offer, learner: Words) =>
  draw(
    c,
    offer,
    (say) =>
      html`<p>${say({ cn: `${learner.cn}已经有了，不用再买。`, en: `${learner.en} has this already. There is nothing to pay.` })}</p>`,
  )

/** The code of a guest names no learner, and nobody shall pay for nobody. */
export const askToLogIn = (c: Context, offer: Offer) =>
  draw(
    c,
    offer,
    (say) =>
      html`<p>${say({
        cn: '购买需要学员账号。请先在应用里登录，再扫一次那里的二维码。',
        en: 'It is for a learner who has an account. Please log in in the app, and scan the code there again.',
      })}</p>`,
  )
