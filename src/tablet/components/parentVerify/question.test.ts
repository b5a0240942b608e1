import { drawChoices } from './question'

test.each([1, 56, 81])('the product %i stands once among six different numbers', (product) => {
  for (let draw = 0; draw < 200; draw += 1) {
    const choices = drawChoices(product)
    expect(new Set(choices).size).toBe(6)
    expect(choices).toContain(product)
  }
})
